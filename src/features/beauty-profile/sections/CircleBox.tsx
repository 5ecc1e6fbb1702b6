import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import type { ImageSource } from '@/ui/media/image-source';
import { Palette } from '@/ui/tokens/design-tokens';

interface Props {
  source: ImageSource | undefined;
  size: number;
  /** The margin around the picture as a share of the size, 0 to 1. */
  shrink: number;
}

/** A picture in a round frame. */
export function CircleBox({ source, size, shrink }: Props) {
  const inner = size * (1 - shrink);
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }]}>
      {source && <AppImage source={source} resizeMode="contain" style={{ width: inner, height: inner }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Palette.surface,
    boxShadow: '0 2px 10px rgba(12, 51, 58, 0.14)',
  },
});
