import { useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { clamp } from '@/basics/geometry';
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

const KEY_STEP = 0.01;

/** A photo with a pointer that follows the finger, and the colour below it in a bubble beside it. */
export function ColorPicker({ photo, point: { x, y }, color, onPick }: Props) {
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const [size, setSize] = useState(FRAME);
  // The whole photo is shown, so that every colour in it can be reached.
  const scale = Math.min(room.width / size.width, room.height / size.height);
  const [width, height] = [size.width * scale, size.height * scale];
  const bubbleTop = y * height > 76 ? y * height - 76 : y * height + 20;
  const pick = (toX: number, toY: number) => onPick({ x: clamp(toX, 0, 1), y: clamp(toY, 0, 1) });
  const follow = ({ nativeEvent }: GestureResponderEvent) =>
    pick(nativeEvent.locationX / width, nativeEvent.locationY / height);
  return (
    <View style={styles.ground} onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setRoom(layout)}>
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
          <AppImage source={{ uri: photo }} webp={false} onLoad={setSize} style={StyleSheet.absoluteFill} />
          <View style={[styles.bubble, { left: x * width - 28, top: bubbleTop, backgroundColor: color }]} />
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
