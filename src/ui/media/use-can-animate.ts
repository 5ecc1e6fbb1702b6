import { NavigationContext } from '@react-navigation/native';
import { type RefObject, useContext, useEffect, useState } from 'react';
import { AccessibilityInfo, Dimensions, type View } from 'react-native';

const LOOKS_EVERY = 1000;

/** Whether the shopper allows automatic motion: phones and browsers have a setting to reduce it. */
export function useMotionAllowed(): boolean {
  const [isAllowed, allow] = useState(false);
  useEffect(() => {
    AccessibilityInfo.isReduceMotionEnabled().then((isReduced) => allow(!isReduced));
    const change = AccessibilityInfo.addEventListener('reduceMotionChanged', (isReduced) => allow(!isReduced));
    return () => change?.remove();
  }, []);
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
