import { useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface Props {
  source: unknown;
  style?: StyleProp<ViewStyle>;
  autoPlay?: boolean;
  loop?: boolean;
}

/** A Lottie animation. The phones' player would load its engine from a public host here. */
export function Animation({ source, style, autoPlay = false, loop = true }: Props) {
  const view = useRef<View>(null);
  useEffect(() => {
    let stop: (() => void) | undefined;
    let isGone = false;
    const play = ({ default: lottie }: typeof import('lottie-web/build/player/lottie_light')) => {
      if (isGone) return;
      const container = view.current as unknown as HTMLElement;
      const player = lottie.loadAnimation({
        container,
        animationData: source,
        autoplay: autoPlay,
        loop,
        renderer: 'svg',
      });
      stop = () => player.destroy();
    };
    // An animation is an ornament: a page is complete without it.
    import('lottie-web/build/player/lottie_light').then(play, () => undefined);
    return () => {
      isGone = true;
      stop?.();
    };
  }, [source, autoPlay, loop]);
  return <View ref={view} style={style} />;
}
