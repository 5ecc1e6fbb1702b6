import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomTouchableOpacity } from '../buttons/CustomTouchableOpacity';
import { CustomText } from '../text/CustomText';
import { Colors, Theme, Typography } from '../tokens/design-tokens';

interface Props {
  picture?: ReactNode;
  title?: string;
  text: string;
  /** The way on. A quiet one is for what the shopper had better not do. */
  button?: { label: string; onPress: () => void; isQuiet?: boolean };
  style?: StyleProp<ViewStyle>;
}

/** Fills a place that has only one thing to say. */
export const MessagePage = ({ picture, title, text, button, style }: Props) => (
  <View style={[styles.page, style]}>
    {picture && <View style={styles.picture}>{picture}</View>}
    {title !== undefined && (
      <CustomText role="heading" style={styles.title}>
        {title}
      </CustomText>
    )}
    <CustomText style={styles.text}>{text}</CustomText>
    {button && (
      <CustomTouchableOpacity
        role="button"
        onPress={button.onPress}
        style={[styles.button, !button.isQuiet && styles.filled]}
      >
        <CustomText style={button.isQuiet ? styles.quietLabel : styles.label}>{button.label}</CustomText>
      </CustomTouchableOpacity>
    )}
  </View>
);

const { zeplinSize } = Theme;
const { font14, font18 } = Typography.zeplin;
const styles = StyleSheet.create({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: zeplinSize(8),
    padding: zeplinSize(32),
    backgroundColor: Colors.background.white,
  },
  picture: { marginBottom: zeplinSize(12) },
  title: { fontSize: font18, fontFamily: Typography.fontFamily.medium, textAlign: 'center' },
  text: { fontSize: font14, lineHeight: font14 * 1.5, color: Colors.brownishGrey, textAlign: 'center' },
  button: { marginTop: zeplinSize(16), paddingVertical: zeplinSize(12), paddingHorizontal: zeplinSize(32) },
  filled: { borderRadius: zeplinSize(22), backgroundColor: Colors.black },
  label: { fontSize: font14, fontFamily: Typography.fontFamily.medium, color: Colors.white },
  quietLabel: { fontSize: font14, textDecorationLine: 'underline' },
});
