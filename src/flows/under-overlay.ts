import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';

let running = 0;

/** Shows the overlay until the last of several concurrent steps has ended. */
export async function underOverlay<Result>(work: () => Promise<Result>): Promise<Result> {
  running += 1;
  dispatch(LoadingActions.isLoading(true));
  try {
    return await work();
  } finally {
    running -= 1;
    if (running === 0) dispatch(LoadingActions.isLoading(false));
  }
}
