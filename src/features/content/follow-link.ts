import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import type { Navigator } from './page-context';

/** The mode of links that stand in content. */
export const FROM_CONTENT = 2;

/** Opens what a link in content names. */
export function followLink(link: string | undefined, navigation?: Navigator): void {
  if (link) DeepLink.handleDeepLink(FROM_CONTENT, navigation ?? NavigationService.navigationRef, link);
}
