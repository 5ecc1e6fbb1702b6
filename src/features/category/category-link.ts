import { Dialogs } from '@/alerts/dialogs';
import { CategoryDeepLink } from '@/navigation/category-deep-link';
import type { LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { codeIn } from '@/navigation/parse-link';
import { LandingPageType } from '@/rules/content/landing-page-type';

/**
 * Waits for the tree. The landing page of an unknown category says that it is gone; a page in the web view continues by
 * itself.
 */
export const toCategory: LinkTarget = {
  token: 'C',
  open: (id, _query, { isFromWebView }) =>
    new Promise((resolve) => {
      const code = codeIn(id);
      const onResult = (isFound: boolean) => {
        if (!isFound && !isFromWebView)
          NavigationService.push('LandingPage', { code, landingPageType: LandingPageType.Category });
        resolve(isFound || !isFromWebView);
      };
      const onFailure = () => {
        if (!isFromWebView) Dialogs.showLocalWithTitle('shell_loadFailed_title', 'shell_loadFailed_label_description');
        resolve(false);
      };
      CategoryDeepLink.categoryDeepLinkHandle(code, undefined, onResult, onFailure);
    }),
};
