import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '../text/CustomText';
import { Theme, Typography } from '../tokens/design-tokens';

const { zeplinSize } = Theme;
// Dark enough for the white label.
const coral = '#C9432F';

interface Props {
  label?: string;
  style?: StyleProp<ViewStyle>;
  /** Replaces the label. */
  children?: ReactNode;
}

/** A coral label with an arrow that points to the left. */
export const Tooltip = ({ label, style, children }: Props) => (
  <View style={[styles.label, style]}>
    {!children && !!label && (
      <>
        <CustomText numberOfLines={1} style={styles.text}>
          {label}
        </CustomText>
        <View style={styles.arrow} />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  label: {
    height: zeplinSize(21),
    maxWidth: '55%',
    marginVertical: zeplinSize(3),
    marginLeft: zeplinSize(10),
    paddingHorizontal: zeplinSize(6),
    paddingTop: zeplinSize(3),
    paddingBottom: zeplinSize(1),
    borderRadius: 4,
    backgroundColor: coral,
  },
  text: {
    fontSize: Typography.zeplin.font14,
    fontWeight: '500',
    lineHeight: zeplinSize(17),
    textAlign: 'center',
    color: 'white',
  },
  arrow: {
    position: 'absolute',
    left: -zeplinSize(9),
    top: zeplinSize(4),
    borderTopWidth: zeplinSize(7),
    borderBottomWidth: zeplinSize(7),
    borderRightWidth: zeplinSize(10),
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
    borderRightColor: coral,
  },
});
