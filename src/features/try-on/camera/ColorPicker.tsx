import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { FRAME } from '@/platform/try-on/layers';
import type { Point } from '@/platform/try-on/types';
import { keyPresses } from '@/ui/gestures/key-presses';
import { AppImage } from '@/ui/media/AppImage';
import { Palette } from '@/ui/tokens/design-tokens';

interface Props {
  photo: string;
  point: Point;
  color?: string;
  onPick(point: Point): void;
}

const within = (share: number) => Math.max(0, Math.min(1, share));
const KEY_STEP = 0.01;

/** A photo with a pointer that follows the finger, and the colour under it in a bubble above. */
export function ColorPicker({ photo, point: { x, y }, color, onPick }: Props) {
  const [width, setWidth] = useState(0);
  const height = (width * FRAME.height) / FRAME.width;
  const pick = (toX: number, toY: number) => onPick({ x: within(toX), y: within(toY) });
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    pick(nativeEvent.locationX / width, nativeEvent.locationY / height);
  return (
    <View
      style={styles.ground}
      onLayout={({ nativeEvent: { layout } }) =>
        setWidth(Math.max(layout.width, (layout.height * FRAME.width) / FRAME.height) || width)
      }
    >
      <View
        role="img"
        aria-label={I18n.translate('picker_tutorial_2')}
        tabIndex={0}
        {...keyPresses({
          ArrowLeft: () => pick(x - KEY_STEP, y),
          ArrowRight: () => pick(x + KEY_STEP, y),
          ArrowUp: () => pick(x, y - KEY_STEP),
          ArrowDown: () => pick(x, y + KEY_STEP),
        })}
        onStartShouldSetResponder={() => true}
        onResponderGrant={follow}
        onResponderMove={follow}
        style={[styles.still, { width, height }]}
      >
        <View style={styles.untouched}>
          <AppImage source={{ uri: photo }} webp={false} style={StyleSheet.absoluteFill} />
          <View style={[styles.bubble, { left: x * width - 28, top: y * height - 76, backgroundColor: color }]} />
          <View style={[styles.pointer, { left: x * width - 8, top: y * height - 8 }]} />
        </View>
      </View>
    </View>
  );
}

const ring = { position: 'absolute', borderColor: Palette.surface, boxShadow: '0 1px 6px rgba(0, 0, 0, 0.4)' } as const;
const styles = StyleSheet.create({
  ground: {
    flex: 1,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Palette.action,
  },
  still: { touchAction: 'none', cursor: 'pointer', userSelect: 'none' } as ViewStyle,
  untouched: { flex: 1, pointerEvents: 'none' },
  bubble: { ...ring, width: 56, height: 56, borderRadius: 28, borderWidth: 4 },
  pointer: { ...ring, width: 16, height: 16, borderRadius: 8, borderWidth: 2 },
});
