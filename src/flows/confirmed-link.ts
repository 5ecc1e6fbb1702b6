import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { LinkTarget } from '@/navigation/features';
import { Interruptions } from '@/navigation/interruptions';

/**
 * For links that return to a tab or a page, which closes those above it. Somebody who presses a message or a link in
 * another app may not think of the payment or the form that is open here, so they are asked first.
 */
export const confirmedLink = (target: LinkTarget): LinkTarget => ({
  ...target,
  open(id, query, context) {
    if (!context.isFromOutside || Interruptions.areWelcome()) return target.open(id, query, context);
    Dialogs.showLocal('link_alertMessage_closesPage', {
      leftBtnTxt: I18n.translate('general_cancel'),
      rightBtnTxt: I18n.translate('webPage_button_openBrowser'),
      onRightBtnPress: () => target.open(id, query, context),
    });
    return undefined;
  },
});
