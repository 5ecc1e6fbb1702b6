import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { ScreenDimensions } from '@/ui/tokens/screen-dimensions';

/** Drawn at once: these fill the first screen, so their pictures and products are asked for before all others. */
const FIRST = 4;
/** How far below its top the page is filled, in screens: at first as far as it is seen, then ahead of the shopper. */
const SEEN = 0.75;
const AHEAD = 2.5;
/** The first screen has the device to itself for so long, unless the shopper scrolls. In milliseconds. */
const HEAD_START = 1500;
/** Time for a module to take its place. */
const SETTLES = 40;

/** How far a page has been scrolled; its stack listens. */
export class ScrollPlace {
  offset = 0;
  onMove?: () => void;
  moveTo(offset: number): void {
    this.offset = offset;
    this.onMove?.();
  }
}

interface Props {
  modules: ReactNode[];
  place: ScrollPlace;
  /** All modules are drawn, and their end is near: it is time for what follows them. */
  onEndNear: () => void;
}

/** The modules of a page, the first ones at once and the others as the shopper scrolls towards them. */
export function ModuleStack({ modules, place, onEndNear }: Props) {
  const [count, setCount] = useState(FIRST);
  const [isStarting, setStarting] = useState(true);
  const height = useRef(0);

  const goOn = useCallback(() => {
    const screens = isStarting && place.offset === 0 ? SEEN : AHEAD;
    if (height.current >= place.offset + screens * ScreenDimensions.screenHeight) return;
    if (count < modules.length) setCount(count + 1);
    else onEndNear();
  }, [isStarting, place, count, modules.length, onEndNear]);

  useEffect(() => {
    const timer = setTimeout(() => setStarting(false), HEAD_START);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    place.onMove = goOn;
    const timer = setTimeout(goOn, SETTLES);
    return () => clearTimeout(timer);
  }, [place, goOn]);

  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    // A browser gives no size to a page that another one covers.
    if (layout.width === 0) return;
    const hasShrunk = layout.height < height.current;
    height.current = layout.height;
    if (hasShrunk) goOn();
  };
  return <View onLayout={measure}>{modules.slice(0, count)}</View>;
}
