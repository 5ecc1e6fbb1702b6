import { DeepLink, ORDINARY_LINK } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { Navigator } from './page-context';

/** Opens what a link in content names. */
export function followLink(link: string | undefined, navigation?: Navigator): void {
  if (link) DeepLink.handleDeepLink(ORDINARY_LINK, navigation ?? NavigationService.navigationRef, link);
}
