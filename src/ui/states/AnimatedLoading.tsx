import type { ViewProps } from 'react-native';
import { LoadingDots } from './LoadingDots';

/** The loading sign, in place of content that is on its way. */
export const AnimatedLoading = ({ style }: Pick<ViewProps, 'style'>) => <LoadingDots style={style} />;

export const AppLoadingB = AnimatedLoading;

/** The same, moving only while `autoPlay` is set. */
export const AppLoadingW = ({ autoPlay = false, style }: Pick<ViewProps, 'style'> & { autoPlay?: boolean }) => (
  <LoadingDots style={style} isPlaying={autoPlay} />
);
