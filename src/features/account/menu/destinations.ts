// Menu entries that do more than open one route. Returning `false` keeps a press out of analytics.

import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { HuaweiDevice } from '@/config/huawei-device';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { marketFacts } from '@/config/market-facts';
import { withContentAddress } from '@/flows/with-content-address';
import { NavigationService } from '@/navigation/navigation-service';
import { openAddress } from '@/platform/open-address';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import { openContentPage, openWebPage } from '../web-pages';

const withQuery = (address: string, query: string) => `${address}${address.includes('?') ? '&' : '?'}${query}`;

export function openReviews(): void {
  const event = FaEventName.MY_ACCOUNT_REVIEW;
  FaEventLog.sendFAEventLog(event, { eventCategory: 'Interaction', eventAction: event });
  NavigationService.navigate('my_account_ratingreview');
}

export function openBlog(title: string): boolean {
  return withContentAddress('blog', (address) => openWebPage(withQuery(address, 'appwebview=true'), title));
}

export function openLatestCatalog(title: string): boolean {
  if (marketFacts().catalogue === 'list') {
    NavigationService.navigate('LatestCatalogIndex');
    return true;
  }
  const webViewStyle = { borderTopLeftRadius: Spacing.rounded.base, borderTopRightRadius: Spacing.rounded.base };
  return openContentPage('LATEST_CATALOG', title, { appBarbgColor: Colors.transparent, webViewStyle });
}

export function openDigitalReceipts(): boolean {
  const isLogin = MemberSession.isLogin();
  if (isLogin) NavigationService.navigate('digital_receipt');
  else Dialogs.showLocal('login_to_enable_digitalReceipt');
  return isLogin;
}

export function openContactUs(): void {
  const address = BuConfigFlags.isContactUsOnWeb() && StaticContentLookup.find('ContactUSWebViewPath');
  if (!openWebPage(address, I18n.translate('contact_us_title'))) NavigationService.navigate('my_account_contactus');
}

export function openAppStore(): void {
  const isApple = Platform.OS === 'ios';
  const store = isApple ? 'IOS' : HuaweiDevice.isHuaweiDevice() ? 'AOS_HUAWEI' : 'AOS';
  const address = currentStore.state()?.app.appConfigList?.find(({ key }) => key === `${store}_DOWNLOAD_URL`)?.value;
  if (address) openAddress(isApple ? withQuery(address, 'action=write-review') : address);
}
