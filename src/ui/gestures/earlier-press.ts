import { useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';

const ends = ['click', 'pointercancel'];

let isPressing = false;
const begin = () => {
  isPressing = true;
};
const end = () => {
  isPressing = false;
};

/** From now on `useEarlierPress` knows of presses. Further calls change nothing. */
export function followPresses(): void {
  if (Platform.OS !== 'web') return;
  window.addEventListener('pointerdown', begin, true);
  for (const event of ends) window.addEventListener(event, end, true);
}

/**
 * True while a press lasts that began before the component was there. A phone gives it to the control where it began. A
 * browser looks for what lies there when it ends, so a layer that comes in between has to let it through.
 */
export function useEarlierPress(): boolean {
  const [isUnderWay, setUnderWay] = useState(isPressing);
  useLayoutEffect(() => {
    if (!isUnderWay) return;
    const stop = () => setUnderWay(false);
    // Not every press ends in a click. The next one is never let through.
    const all = [...ends, 'pointerdown'];
    for (const event of all) window.addEventListener(event, stop, true);
    return () => {
      for (const event of all) window.removeEventListener(event, stop, true);
    };
  }, [isUnderWay]);
  return isUnderWay;
}
