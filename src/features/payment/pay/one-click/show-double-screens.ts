import { NavigationService } from '@/navigation/navigation-service';
import { cardKitDouble, doubleScreens } from '@/platform/card-kit/double';
import type { CardKit } from '@/platform/card-kit/types';

let isShown = false;

function follow(): void {
  const hasScreen = doubleScreens.state().screen !== undefined;
  if (hasScreen === isShown) return;
  isShown = hasScreen;
  if (hasScreen) NavigationService.push('CardKitDouble');
  else if (NavigationService.currentRouteName() === 'CardKitDouble') NavigationService.goBack();
}

/** The real kit has its own screens. Those of the double are a page of the app. */
export function showDoubleScreens(kit: CardKit): void {
  if (kit === cardKitDouble) doubleScreens.subscribe(follow);
}
