/*
 * Draws a decorative layer that fills its parent: a huge question number with a looping wave
 * picture along the bottom. The layer is hidden from assistive technology and takes no touches, so
 * the controls that share its space stay usable.
 */
import { StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { LoopingView } from '@/ui/media/LoopingView';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/design-tokens';
import { FinderImages } from '../look/pictures';

/**
 * The first and last pairs both hold 0, so a repeat starts where the previous round ended and the
 * wave does not jump.
 */
const tide = [
  [0, 0],
  [0.5, 18],
  [1, 0],
] as const;

/** Behind a question: its number, and a wave that rises and falls. */
export function Backdrop({ number }: { number: number }) {
  return (
    <View aria-hidden style={styles.layer}>
      <CustomText variant="display" style={styles.number}>{`Q${number}`}</CustomText>
      <LoopingView property="translateY" frames={tide} duration={6000} style={styles.wave}>
        <AppImage source={FinderImages.wave()} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </LoopingView>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  number: { fontSize: 200, lineHeight: 260, color: Palette.surface, opacity: 0.45 },
  wave: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 200, opacity: 0.6 },
});
