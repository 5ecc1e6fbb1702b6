import { useLayoutEffect, useRef } from 'react';
import { View } from 'react-native';
import type { LoopingViewProps } from './LoopingView';
import { watchMotionAllowed } from './use-can-animate';

const css: Record<LoopingViewProps['property'], (value: number) => Keyframe> = {
  opacity: (opacity) => ({ opacity }),
  rotate: (value) => ({ transform: `rotate(${value}deg)` }),
  scale: (value) => ({ transform: `scale(${value})` }),
  translateX: (value) => ({ transform: `translateX(${value}px)` }),
  translateY: (value) => ({ transform: `translateY(${value}px)` }),
};

/** The browser runs the animation by itself. `Animated` would render the view anew for every frame. */
export function LoopingView(props: LoopingViewProps) {
  const { property, frames, duration, isOn = true, isOnce = false, isProgress = false, ...others } = props;
  const view = useRef<View>(null);
  // Before the first paint, which would show the view where it ends.
  useLayoutEffect(() => {
    const keyframes = frames.map(([offset, value]) => ({ offset, ...css[property](value) }));
    const element = view.current as unknown as HTMLElement;
    const iterations = isOnce ? 1 : Number.POSITIVE_INFINITY;
    const animation = element.animate(keyframes, { duration, iterations, fill: 'forwards' });
    const move = (isAllowed: boolean) => {
      if (isAllowed) return animation.play();
      animation.pause();
      animation.currentTime = isOnce ? duration : 0;
    };
    if (!isOn) move(false);
    const stop = isOn && !isProgress && watchMotionAllowed(move);
    return () => {
      if (stop) stop();
      animation.cancel();
    };
  }, [isOn, isOnce, isProgress, duration, frames, property]);
  return <View {...others} ref={view} />;
}
