import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, type ViewProps } from 'react-native';
import { watchMotionAllowed } from './use-can-animate';

export interface LoopingViewProps extends ViewProps {
  /** What changes. Rotations are in degrees. */
  property: 'opacity' | 'rotate' | 'scale' | 'translateX' | 'translateY';
  /** Its values, by their moments from 0 to 1. Keep the list in a constant. */
  frames: readonly (readonly [moment: number, value: number])[];
  /** Of one turn, in milliseconds. */
  duration: number;
  isOn?: boolean;
  /** Plays a single time, and keeps the last value. */
  isOnce?: boolean;
  /** Says that something is in progress, so it also moves for shoppers who want less motion. */
  isProgress?: boolean;
}

/** Runs from 0 to 1 while the screen is in front. Otherwise it rests: at the end if it plays once, else at 0. */
function useTime({ duration, isOn = true, isOnce = false, isProgress = false }: LoopingViewProps): Animated.Value {
  const navigation = useContext(NavigationContext);
  const [time] = useState(() => new Animated.Value(isOnce && !isOn ? 1 : 0));
  useEffect(() => {
    if (!isOn) return;
    // Until the phone has answered, what plays once must not show its end.
    let isAllowed: boolean | undefined;
    let motion: Animated.CompositeAnimation | undefined;
    const rest = () => {
      motion?.stop();
      time.setValue(isOnce ? 1 : 0);
    };
    const run = () => {
      motion?.stop();
      time.setValue(0);
      // As an interaction it would never end, and lists wait for interactions before they render more rows or report
      // their end.
      const how = { toValue: 1, duration, easing: Easing.linear, useNativeDriver: true, isInteraction: false };
      const turn = Animated.timing(time, how);
      motion = isOnce ? turn : Animated.loop(turn);
      motion.start();
    };
    const follow = () => {
      if (isAllowed === undefined) return;
      if (isAllowed && navigation?.isFocused() !== false) run();
      else rest();
    };
    const allow = (isNowAllowed: boolean) => {
      isAllowed = isNowAllowed;
      follow();
    };
    if (isProgress) allow(true);
    // Not through state: a covered screen does not render again.
    const ends = [
      isProgress ? undefined : watchMotionAllowed(allow),
      navigation?.addListener('focus', follow),
      navigation?.addListener('blur', rest),
      rest,
    ];
    return () => {
      for (const end of ends) end?.();
    };
  }, [duration, isOn, isOnce, isProgress, navigation, time]);
  return time;
}

/**
 * A view that moves or fades, over and over as a rule, while its screen is in front and the shopper allows motion.
 * Otherwise it shows its first frame, or the last if it plays once.
 */
export function LoopingView(props: LoopingViewProps) {
  const { property, frames, duration: _, isOn: __, isOnce: ___, isProgress: ____, style, ...view } = props;
  const time = useTime(props);
  const looks = useMemo(() => {
    const inputRange = frames.map(([moment]) => moment);
    const values = frames.map(([, value]) => value);
    const outputRange = property === 'rotate' ? values.map((value) => `${value}deg`) : values;
    const current = time.interpolate<string | number>({ inputRange, outputRange });
    // The type of a transform knows no computed names.
    const motion: object = property === 'opacity' ? { opacity: current } : { transform: [{ [property]: current }] };
    return motion;
  }, [time, frames, property]);
  return <Animated.View {...view} style={[style, looks]} />;
}
