import type { ViewProps } from 'react-native';
import { LoadingDots } from './LoadingDots';

/** The loading animation, which stands still until `autoPlay` is set. */
export const AppLoadingW = ({ autoPlay = false, style }: Pick<ViewProps, 'style'> & { autoPlay?: boolean }) => (
  <LoadingDots isPlaying={autoPlay} style={style} />
);
