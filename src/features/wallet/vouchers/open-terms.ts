/*
 * Opens the coupon terms in the web view once their address is known, titled from the static
 * content list, or untitled without a matching entry there.
 */
import { withContentAddress } from '@/flows/with-content-address';
import { NavigationService } from '@/navigation/navigation-service';
import { storeState } from '@/store/current-store';

const KEY = 'E_WALLET_COUPON_TNC';

export const openCouponTerms = () =>
  withContentAddress(KEY, (url) => {
    const terms = storeState().app.staticContentList?.find(({ key }) => key === KEY);
    NavigationService.navigate('Webview', { url, title: terms?.title });
  });
