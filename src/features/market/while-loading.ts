import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import { dispatch } from '@/store/current-store';
import { LoadingActions } from '@/store/loading/actions';

export const setLoading = (isLoading: boolean) => dispatch(LoadingActions.isLoading(isLoading));

/** Blocks the screen while the work lasts, and tells the shopper when it fails. Returns whether it went well. */
export async function whileLoading(work: () => Promise<unknown>): Promise<boolean> {
  setLoading(true);
  try {
    await work();
    return true;
  } catch (error) {
    // The fail page, which some refusals open by themselves, already shows it.
    if (NavigationService.currentRouteName() !== 'SplashFailPage') {
      showFailure(error);
    }
    return false;
  } finally {
    setLoading(false);
  }
}
