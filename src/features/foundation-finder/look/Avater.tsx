import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { Palette } from '@/ui/tokens/design-tokens';

const SQUEEZE = 10 / 13;

/** The selfie in an upright oval: the frame is narrowed, and the picture scaled back to its proportions. */
export const Avater = ({ image, size }: { image: string; size: number }) => (
  <View aria-hidden style={[styles.frame, { width: size, height: size, borderRadius: size / 2 }]}>
    <AppImage webp={false} source={{ uri: image }} resizeMode="cover" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: Palette.surface, transform: [{ scaleX: SQUEEZE }] },
  picture: { flex: 1, transform: [{ scaleX: 1 / SQUEEZE }] },
});
