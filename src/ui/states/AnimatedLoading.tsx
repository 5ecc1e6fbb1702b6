import type { ViewProps } from 'react-native';
import { LoadingDots } from './LoadingDots';

/** The loading animation, in place of content that is still loading. */
export const AnimatedLoading = ({ style }: Pick<ViewProps, 'style'>) => <LoadingDots style={style} />;

export const AppLoadingB = AnimatedLoading;
