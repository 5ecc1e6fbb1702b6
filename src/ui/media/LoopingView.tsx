import { useMemo } from 'react';
import { Animated, type ViewProps } from 'react-native';
import { useLoop } from './use-loop';

export interface LoopingViewProps extends ViewProps {
  /** What changes. Rotations are in degrees. */
  property: 'opacity' | 'rotate' | 'translateX' | 'translateY';
  /** Its values, by their moments from 0 to 1. Keep the list in a constant. */
  frames: readonly (readonly [moment: number, value: number])[];
  /** Of one turn, in milliseconds. */
  duration: number;
  isOn?: boolean;
}

/** A view that moves or fades over and over, while its screen is in front. */
export function LoopingView({ property, frames, duration, isOn = true, style, ...props }: LoopingViewProps) {
  const time = useLoop(duration, isOn);
  const looks = useMemo(() => {
    const inputRange = frames.map(([moment]) => moment);
    const values = frames.map(([, value]) => value);
    const outputRange = property === 'rotate' ? values.map((value) => `${value}deg`) : values;
    const current = time.interpolate<string | number>({ inputRange, outputRange });
    // The type of a transform knows no computed names.
    const motion: object = property === 'opacity' ? { opacity: current } : { transform: [{ [property]: current }] };
    return motion;
  }, [time, frames, property]);
  return <Animated.View {...props} style={[style, looks]} />;
}
