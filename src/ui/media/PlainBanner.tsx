import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomText } from '../text/CustomText';
import { Palette } from '../tokens/design-tokens';

/** Keeps the place of a late banner, so that the controls below do not move. If none comes it stays: no hole is left. */
export const PlainBanner = ({ title, style }: { title: string; style?: StyleProp<ViewStyle> }) => (
  <View aria-hidden style={[styles.banner, style]}>
    <CustomText variant="headline" color="price">
      {title}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  banner: { aspectRatio: 2, alignItems: 'center', justifyContent: 'center', backgroundColor: Palette.priceTint },
});
