import type { ViewProps } from 'react-native';
import { LoadingDots } from './LoadingDots';

/** The loading sign, in place of content that is on its way. */
export const AnimatedLoading = ({ style }: Pick<ViewProps, 'style'>) => <LoadingDots style={style} />;

export const AppLoadingB = AnimatedLoading;
