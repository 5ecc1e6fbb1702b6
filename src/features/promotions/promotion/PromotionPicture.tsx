import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';

/** The picture of a hot or member promotion, or a placeholder. */
export const PromotionPicture = ({ image, style }: { image?: string; style?: StyleProp<ImageStyle> }) => (
  <AppImage source={{ uri: image }} style={[styles.picture, style]} />
);

const styles = StyleSheet.create({ picture: { aspectRatio: 343 / 171 } });
