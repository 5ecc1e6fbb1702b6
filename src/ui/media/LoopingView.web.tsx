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
    let [isAllowed, isInSight] = [isOn, true];
    const follow = () => {
      if (isAllowed && isInSight) return animation.play();
      animation.pause();
      if (!isAllowed) animation.currentTime = isOnce ? duration : 0;
    };
    if (!isOn) follow();
    const allow = (isNowAllowed: boolean) => {
      isAllowed = isNowAllowed;
      follow();
    };
    const stop = isOn && !isProgress && watchMotionAllowed(allow);
    // The browser would draw sixty frames a second also for a loop on a covered screen. The parent tells what is in
    // sight: the view itself may move in and out.
    const sight = new IntersectionObserver((changes) => {
      isInSight = changes.at(-1)?.isIntersecting ?? true;
      follow();
    });
    if (isOn && !isOnce && element.parentElement) sight.observe(element.parentElement);
    return () => {
      if (stop) stop();
      sight.disconnect();
      animation.cancel();
    };
  }, [isOn, isOnce, isProgress, duration, frames, property]);
  return <View {...others} ref={view} />;
}
