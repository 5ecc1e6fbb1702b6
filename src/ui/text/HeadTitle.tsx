import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Typography } from '../tokens/design-tokens';
import { CustomText } from './CustomText';

/** The large title at the top of a form page. */
export const HeadTitle = ({ label, bgStyle }: { label: string; bgStyle?: StyleProp<ViewStyle> }) => (
  <View style={[styles.box, bgStyle]}>
    <CustomText role="heading" style={styles.title}>
      {label}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  box: { marginTop: 5, marginBottom: 20, marginHorizontal: 16 },
  title: { marginStart: 16, fontSize: Typography.zeplin.font26 },
});
