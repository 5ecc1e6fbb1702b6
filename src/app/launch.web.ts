import { tellNotLoaded } from '@/platform/not-loaded';
import { keepPressOnTarget } from '@/ui/gestures/press-target';
import { ignoreCoveredScreens } from '@/ui/layout/covered-screens';
import { prepareApp } from './prepare';
import { startBeforeMount } from './start-up/start-run';

/**
 * Rendering code is half of all that the home needs, so the start calls the backends while that half still downloads.
 */
export function launch(): void {
  import('./mount')
    .then(({ mount }) => {
      mount();
      // An uncaught error unmounts the whole page. The notice only shows where nothing is rendered.
      addEventListener('error', tellNotLoaded);
    })
    .catch(tellNotLoaded);
  keepPressOnTarget();
  ignoreCoveredScreens();
  prepareApp();
  startBeforeMount();
}
