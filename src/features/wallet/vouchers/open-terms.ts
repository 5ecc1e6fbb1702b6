import { NavigationService } from '@/navigation/navigation-service';
import { storeState } from '@/store/current-store';

export function openCouponTerms(): void {
  const terms = storeState().app.staticContentList?.find(({ key }) => key === 'E_WALLET_COUPON_TNC');
  if (terms?.value) NavigationService.navigate('Webview', { url: terms.value, title: terms.title });
}
