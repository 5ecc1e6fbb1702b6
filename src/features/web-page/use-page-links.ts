import { useRef } from 'react';
import { LinkAttribution } from '@/analytics/link-attribution';
import { AppConfigHelper } from '@/config/app-config-helper';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import { withoutPromotionQuery } from '@/navigation/parse-link';
import type { ScreenProps } from '@/navigation/routes';
import { useOnReturn } from '@/ui/layout/use-on-return';

/** Opens links of a web page on the app's own screens, one at a time. `stepBack` goes back within the page. */
export function usePageLinks({ navigation, route: { params } }: ScreenProps<'Webview'>, stepBack: () => void) {
  /** A screen of the app has opened, or is just opening, a link of this page. */
  const isTaken = useRef(false);
  /** The page that led to that screen is not shown again. */
  const leave = useRef<() => void>(undefined);
  useOnReturn(() => {
    isTaken.current = false;
    leave.current?.();
    leave.current = undefined;
  });

  /** `isFromOutside`: another site's page may follow links without a press. */
  async function follow(link: string, isFromOutside: boolean): Promise<void> {
    if (isTaken.current) return;
    // The page keeps reporting its address while the router works: nothing may open twice.
    isTaken.current = true;
    const { isDeeplink } = await DeepLink.follow(link, { title: params.title, isFromWebView: true, isFromOutside });
    // Some links open the browser: then this page stays in front and continues.
    isTaken.current = isDeeplink && !navigation.isFocused();
  }

  /** The page has gone to an address. Those of products and promotions open on the app's own screens. */
  async function followAddress(address: string, isFromOutside: boolean): Promise<void> {
    if (isTaken.current || !DeepLink.webHandler.some((mark) => address.includes(mark))) return;
    if (AppConfigHelper.isAvailableDomain(address)) LinkAttribution.collectUTM_ecid(address);
    await follow(withoutPromotionQuery(address), isFromOutside);
    if (isTaken.current) leave.current = address === params.url ? NavigationService.goBack : stepBack;
  }

  return { follow, followAddress };
}
