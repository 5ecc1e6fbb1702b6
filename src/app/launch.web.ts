import { tellNotLoaded } from '@/platform/not-loaded';
import { keepPressOnTarget } from '@/ui/gestures/press-target';
import { prepareApp } from './prepare';
import { beginAhead } from './start-up/start-run';

/** The code that draws is half of all that the home needs: the start talks to the backends while it is on its way. */
export function launch(): void {
  import('./mount')
    .then(({ mount }) => {
      mount();
      // An error that no screen contains takes the whole page away. The notice shows only where nothing is drawn.
      addEventListener('error', tellNotLoaded);
    })
    .catch(tellNotLoaded);
  keepPressOnTarget();
  prepareApp();
  beginAhead();
}
