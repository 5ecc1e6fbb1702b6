import { useAppSelector } from '@/store/use-app-selector';
import { Loading } from '@/ui/states/Loading';

interface Props {
  /** An alert is open. The overlay would cover it, and the work may wait for the answer. */
  hasAlert: boolean;
}

/** Outside of the root stack: it comes and goes with every request, and the stack would sort its two hundred screens anew. */
export function LoadingOverlay({ hasAlert }: Props) {
  const isLoading = useAppSelector(({ appUi }) => appUi.loading);
  const skipWaiting = useAppSelector(({ appUi }) => appUi.skipWaiting);
  return <Loading isLoading={isLoading && !hasAlert} skipWaiting={skipWaiting} />;
}
