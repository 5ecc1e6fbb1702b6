import { useCallback, useEffect, useRef, useState } from 'react';
import { AccessibilityInfo, Animated, type NativeScrollEvent } from 'react-native';
import { clamp } from '@/basics/geometry';
import { useTopInset } from '@/ui/layout/use-insets';

/** How far the list must scroll in one direction before the bar reacts. */
const SCROLL_THRESHOLD = 10;

/** The top bar hides while the shopper scrolls down, and returns when they scroll up. */
export function useSlidingBar() {
  const topInset = useTopInset();
  const [isAway, setIsAway] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const [marginTop] = useState(() => new Animated.Value(0));
  const track = useRef({ height: 0, offset: 0, balance: 0, isSliding: false, staysStill: false }).current;

  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => {
      track.staysStill = isReduced;
    });
  }, [track]);

  useEffect(() => {
    track.isSliding = true;
    Animated.timing(marginTop, { toValue: isAway ? -track.height : 0, duration: 100, useNativeDriver: false }).start(
      () => Object.assign(track, { isSliding: false, offset: 0, balance: 0 }),
    );
  }, [isAway, marginTop, track]);

  function onScroll({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent): void {
    const end = contentSize.height - layoutMeasurement.height;
    setIsScrolled(y > 0);
    if (y <= 0) setIsAway(false);
    // A bounce is not scrolling, and a short list could not be scrolled back.
    if (y <= 0 || y > end || end < 2 * track.height || track.isSliding || track.staysStill) return;
    if (track.offset > 0) track.balance = clamp(track.balance + track.offset - y, -SCROLL_THRESHOLD, SCROLL_THRESHOLD);
    track.offset = y;
    if (Math.abs(track.balance) === SCROLL_THRESHOLD) setIsAway(track.balance < 0);
  }

  const reset = useCallback(() => {
    setIsAway(false);
    setIsScrolled(false);
  }, []);

  return {
    isAway,
    isScrolled,
    marginTop,
    onScroll,
    /** The part behind the status bar stays. A covered screen reports no height. */
    measure(height: number): void {
      if (height > 0) track.height = height - topInset;
    },
    reset,
  };
}
