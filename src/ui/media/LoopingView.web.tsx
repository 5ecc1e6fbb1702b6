import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopingViewProps } from './LoopingView';

const css: Record<LoopingViewProps['property'], (value: number) => Keyframe> = {
  opacity: (opacity) => ({ opacity }),
  rotate: (value) => ({ transform: `rotate(${value}deg)` }),
  translateX: (value) => ({ transform: `translateX(${value}px)` }),
  translateY: (value) => ({ transform: `translateY(${value}px)` }),
};

/** The browser runs the animation by itself. `Animated` would render the view anew for every frame. */
export function LoopingView({ property, frames, duration, isOn = true, ...props }: LoopingViewProps) {
  const view = useRef<View>(null);
  useEffect(() => {
    if (!isOn) return;
    const keyframes = frames.map(([offset, value]) => ({ offset, ...css[property](value) }));
    const element = view.current as unknown as HTMLElement;
    const animation = element.animate(keyframes, { duration, iterations: Number.POSITIVE_INFINITY });
    return () => animation.cancel();
  }, [isOn, duration, frames, property]);
  return <View {...props} ref={view} />;
}
