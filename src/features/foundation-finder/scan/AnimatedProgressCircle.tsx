import { useEffect, useRef, useState } from 'react';
import { Easing, StyleSheet, View } from 'react-native';
import { Circle, Svg } from '@/platform/svg';

const COUNTDOWN = 3000;
/** The ring looks full a moment before the capture, so that the shopper holds still. */
const FULL_AFTER = 2250;
const DOTS = 64;
const ease = Easing.inOut(Easing.ease);

/** Clockwise from the top. */
const dots = Array.from({ length: DOTS }, (_, index) => {
  const angle = (2 * Math.PI * index) / DOTS;
  return { index, cx: 250 + 175 * Math.sin(angle), cy: 250 - 240 * Math.cos(angle) };
});

interface Props {
  /** Without it the ring stays white. */
  onComplete?: () => void;
}

/** An oval of dots over the camera, which turn green as the countdown runs. A new `key` starts it again. */
export function AnimatedProgressCircle({ onComplete }: Props) {
  const [filled, setFilled] = useState(0);
  const complete = useRef(onComplete);
  complete.current = onComplete;
  const isRunning = !!onComplete;
  useEffect(() => {
    if (!isRunning) return;
    const start = Date.now();
    const fill = () => setFilled(Math.round(DOTS * ease(Math.min(1, (Date.now() - start) / FULL_AFTER))));
    const frames = setInterval(fill, 40);
    const end = setTimeout(() => {
      clearInterval(frames);
      complete.current?.();
    }, COUNTDOWN);
    return () => {
      clearInterval(frames);
      clearTimeout(end);
    };
  }, [isRunning]);
  return (
    <View aria-hidden style={styles.cover}>
      <Svg width="100%" height="100%" viewBox="0 0 500 500">
        {dots.map(({ index, cx, cy }) => (
          <Circle key={index} cx={cx} cy={cy} r={5} fill={index < filled ? '#0f0' : '#fff'} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ cover: { position: 'absolute', inset: 0, pointerEvents: 'none' } });
