import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, Dimensions, type View } from 'react-native';

const LOOKS_EVERY = 1000;

type Watcher = (isAllowed: boolean) => void;
const watchers = new Set<Watcher>();
let subscription: { remove(): void } | undefined;

/**
 * Tells whether the shopper allows automatic motion, now and after each change: phones and browsers have a setting to
 * reduce it. Returns the function that ends it.
 */
export function watchMotionAllowed(tell: Watcher): () => void {
  // One for all: in a browser, `remove` mixes up listeners with the same source text.
  if (watchers.size === 0) {
    subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', (isReduced) => {
      for (const watcher of watchers) watcher(!isReduced);
    });
  }
  watchers.add(tell);
  AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => watchers.has(tell) && tell(!isReduced));
  return () => {
    watchers.delete(tell);
    if (watchers.size === 0) subscription?.remove();
  };
}

export function useMotionAllowed(): boolean {
  const [isAllowed, allow] = useState(false);
  useEffect(() => watchMotionAllowed(allow), []);
  return isAllowed;
}

/** Whether an automatic animation may run now: it is visible, and motion is allowed. */
export function useCanAnimate(view: RefObject<View | null>, isWanted = true): boolean {
  const navigation = useContext(NavigationContext);
  const canPlay = useMotionAllowed() && isWanted;
  const [isInSight, setInSight] = useState(false);
  useEffect(() => {
    if (!canPlay) return;
    const look = () => {
      const isCovered = navigation?.isFocused() === false;
      view.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get('window');
        const isOnScreen = x < window.width && x + width > 0 && y < window.height && y + height > 0;
        setInSight(!isCovered && width > 0 && isOnScreen);
      });
    };
    look();
    const timer = setInterval(look, LOOKS_EVERY);
    return () => clearInterval(timer);
  }, [canPlay, navigation, view]);
  return canPlay && isInSight;
}
