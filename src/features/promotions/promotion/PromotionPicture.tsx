import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';

/** The picture of a hot or member promotion; the shop's own stands in for a missing one. */
export const PromotionPicture = ({ image, style }: { image?: string; style?: StyleProp<ImageStyle> }) => (
  <AppImage source={{ uri: image }} style={[styles.picture, style]} />
);

const styles = StyleSheet.create({ picture: { aspectRatio: 343 / 171 } });
