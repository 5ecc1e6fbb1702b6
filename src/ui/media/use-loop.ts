import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

/**
 * A value that runs from 0 to 1 repeatedly, in this many milliseconds each. It stays at 0 while it is off, and while
 * its screen is covered: in a browser each frame costs the same, visible or not.
 */
export function useLoop(duration: number, isOn = true): Animated.Value {
  const navigation = useContext(NavigationContext);
  const [time] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (!isOn) return;
    let loop: Animated.CompositeAnimation | undefined;
    const rest = () => {
      loop?.stop();
      time.setValue(0);
    };
    const run = () => {
      rest();
      const useNativeDriver = Platform.OS !== 'web';
      // As an interaction it would never end, and lists wait for interactions before they render more rows or report
      // their end.
      const turn = { toValue: 1, duration, easing: Easing.linear, useNativeDriver, isInteraction: false };
      loop = Animated.loop(Animated.timing(time, turn));
      loop.start();
    };
    if (navigation?.isFocused() !== false) run();
    // Not through state: a covered screen does not render again.
    const ends = [navigation?.addListener('focus', run), navigation?.addListener('blur', rest), rest];
    return () => {
      for (const end of ends) end?.();
    };
  }, [duration, isOn, navigation, time]);
  return time;
}
