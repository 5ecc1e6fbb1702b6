import { Dialogs } from '@/alerts/dialogs';
import { AppConfigHelper } from '@/config/app-config-helper';
import { I18n } from '@/config/language/i18n';
import { openAddress } from '@/platform/open-address';

function hostOf(address = ''): string | undefined {
  try {
    return new URL(address).host || undefined;
  } catch {
    return undefined;
  }
}

/** The host of a page that is not one of the chain's own. */
export const foreignHost = (address: string | undefined): string | undefined =>
  AppConfigHelper.isAvailableDomain(address) ? undefined : hostOf(address);

/** Opens an address in the browser once the shopper has seen where it leads. False when it leads nowhere. */
export function askToLeave(url: string): boolean {
  const host = hostOf(url);
  if (!host) return false;
  Dialogs.showLocal(I18n.translate('webPage_alertMessage_leave', { host }), {
    leftBtnTxt: I18n.translate('general_cancel'),
    rightBtnTxt: I18n.translate('webPage_button_openBrowser'),
    onRightBtnPress: () => openAddress(url),
  });
  return true;
}
