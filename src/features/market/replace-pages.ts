import { NavigationService } from '@/navigation/navigation-service';
import type { RouteEntry } from '@/navigation/routes';

/**
 * Replaces all open pages after a change of market or language, also when the shopper has gone back meanwhile: they
 * still show the old one, down to products that "Add to bag" would put into the new market's bag. The fail page stays,
 * and replaces the pages itself when it closes.
 */
export function replacePages(...routes: RouteEntry[]): void {
  if (NavigationService.currentRouteName() === 'SplashFailPage') return;
  NavigationService.reset({ index: routes.length - 1, routes });
}
