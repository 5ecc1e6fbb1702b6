import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';

/** The app-wide overlay. It covers alerts too, so a sign-in hides it before each question. */
export function setWaiting(isWaiting: boolean): void {
  dispatch(LoadingActions.isLoading(isWaiting));
}
