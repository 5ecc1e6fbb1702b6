import { LoadingDots } from './LoadingDots';

/** Shown at the end of a list while its next page loads. */
export const LazyLoading = ({ isFocused }: { isFocused: boolean }) =>
  isFocused ? <LoadingDots style={{ height: 40, alignSelf: 'center' }} /> : null;
