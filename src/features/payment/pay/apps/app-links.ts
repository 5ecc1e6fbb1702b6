import { Platform } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { openAddress } from '@/platform/open-address';
import { ModeCode } from '../mode-codes';

/** Whether a gateway's page tries to open a provider's app. */
export function isProviderAppLink(url: string, modeCode: string): boolean {
  if (/^(gojek|weixin|hsbcpaymepay):\/\//.test(url)) return true;
  // The banks that accept this QR code each have an app of their own.
  return modeCode === ModeCode.onePayQr && url.includes('://') && !url.startsWith('http');
}

function onMissingApp(url: string, modeCode: string): void {
  if (url.startsWith('gojek://')) {
    const code = `checkout_payment_goPayStoreLink_${Platform.OS === 'ios' ? 'IOS' : 'AOS'}`;
    openAddress(MessageCatalogue.getMessage(code, true));
  } else if (modeCode === ModeCode.onePayQr) Dialogs.showLocal('checkout_payment_app_not_installed');
}

/** False when the address is not such a link. */
export function openProviderApp(url: string, modeCode: string): boolean {
  if (!isProviderAppLink(url, modeCode)) return false;
  openAddress(url).then((isOpen) => isOpen || onMissingApp(url, modeCode));
  return true;
}
