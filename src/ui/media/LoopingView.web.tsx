import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopingViewProps } from './LoopingView';

const css: Record<LoopingViewProps['property'], (value: number) => Keyframe> = {
  opacity: (opacity) => ({ opacity }),
  rotate: (value) => ({ transform: `rotate(${value}deg)` }),
  scale: (value) => ({ transform: `scale(${value})` }),
  translateX: (value) => ({ transform: `translateX(${value}px)` }),
  translateY: (value) => ({ transform: `translateY(${value}px)` }),
};

/** The browser runs the animation by itself. `Animated` would render the view anew for every frame. */
export function LoopingView({ property, frames, duration, isOn = true, isOnce, ...props }: LoopingViewProps) {
  const view = useRef<View>(null);
  // Before the first paint, which would show the view where it ends.
  useLayoutEffect(() => {
    if (!isOn) return;
    const keyframes = frames.map(([offset, value]) => ({ offset, ...css[property](value) }));
    const element = view.current as unknown as HTMLElement;
    const iterations = isOnce ? 1 : Number.POSITIVE_INFINITY;
    const animation = element.animate(keyframes, { duration, iterations, fill: 'forwards' });
    return () => animation.cancel();
  }, [isOn, isOnce, duration, frames, property]);
  return <View {...props} ref={view} />;
}
