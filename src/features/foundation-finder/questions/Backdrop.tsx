import { Animated, StyleSheet, View } from 'react-native';
import { AppImage } from '@/ui/media/AppImage';
import { useLoop } from '@/ui/media/use-loop';
import { CustomText } from '@/ui/text/CustomText';
import { Palette } from '@/ui/tokens/design-tokens';
import { FinderImages } from '../look/pictures';

/** Behind a question: its number, and a wave that rises and falls. */
export function Backdrop({ number }: { number: number }) {
  const translateY = useLoop(6000).interpolate({ inputRange: [0, 0.5, 1], outputRange: [0, 18, 0] });
  return (
    <View aria-hidden style={styles.layer}>
      <CustomText variant="display" style={styles.number}>{`Q${number}`}</CustomText>
      <Animated.View style={[styles.wave, { transform: [{ translateY }] }]}>
        <AppImage source={FinderImages.wave()} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      </Animated.View>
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
