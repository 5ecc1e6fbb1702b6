import { AlertEvents } from '@/alerts/alert-events';
import { confirm } from '@/alerts/confirm';
import { I18n } from '@/config/language/i18n';
import { Colors } from '@/ui/tokens/design-tokens';
import type { TileProduct } from '../types';

/** Products for adults are shown only after the shopper has confirmed their age. It asks again each time. */
export const WarningPopUp = {
  showWarningPopUp({ noCallback, yesCallback }: { noCallback?: () => void; yesCallback?: () => void } = {}): void {
    AlertEvents.showAlert({
      alertType: AlertEvents.AlertType.POPUP,
      title: I18n.translate('adultContent_popup_warning_title'),
      message: I18n.translate('adultContent_popup_warning_message'),
      leftBtnTxt: I18n.translate('adultContent_popup_warning_no'),
      rightBtnTxt: I18n.translate('adultContent_popup_warning_yes'),
      backgroundColor: Colors.black90,
      onLeftBtnPress: () => noCallback?.(),
      onRightBtnPress: () => yesCallback?.(),
    });
  },
};

/**
 * Puts a product into the bag without opening its page, which would ask for the shopper's age. Resolves with false when
 * they are too young.
 */
export function addWithoutPage(
  product: TileProduct | null | undefined,
  held: number,
  add: () => Promise<boolean>,
): Promise<boolean> {
  if (held > 0 || !product?.ovraIsAdultOnly) return add();
  const text = (name: string) => I18n.translate(`adultContent_popup_warning_${name}`);
  const question = { title: text('title'), message: text('message'), no: text('no'), yes: text('yes') };
  return confirm(question).then((isOldEnough) => isOldEnough && add());
}
