import { showFailure } from '@/flows/show-failure';
import { NavigationService } from '@/navigation/navigation-service';
import { underOverlay } from '@/store/under-overlay';

/** Blocks the screen while the work lasts, and tells the shopper when it fails. Returns whether it went well. */
export async function withLoadingOverlay(work: () => Promise<unknown>): Promise<boolean> {
  try {
    await underOverlay(work, { outlivesPage: true });
    return true;
  } catch (error) {
    // The fail page, which some refusals open by themselves, already shows it.
    if (NavigationService.currentRouteName() !== 'SplashFailPage') {
      showFailure(error);
    }
    return false;
  }
}
