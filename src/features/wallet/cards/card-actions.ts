import { AlertEvents } from '@/alerts/alert-events';
import { Dialogs } from '@/alerts/dialogs';
import { backendUrl } from '@/config/build/build-config';
import { I18n } from '@/config/language/i18n';
import { StaticContentLookup } from '@/config/language/static-content-lookup';
import { MemberCardPopUps } from '@/features/account';
import { NavigationService } from '@/navigation/navigation-service';
import type { WalletCard, WalletCards } from '@/records/wallet';
import { MemberSession } from '@/session/member-session';
import { ask } from '@/store/ask';
import { EWalletActions } from '@/store/e-wallet/actions';
import { TransactionPasswordFlow } from '../password/transaction-password-flow';
import { statusOf } from './card-rules';

/** Also stores them. */
export const loadWalletCards = (): Promise<WalletCards> =>
  ask((done, failed) => EWalletActions.getEWalletCardList(done, failed));

/** Only holders of a member card can have prepaid and gift cards. As a rule an online account is offered to link one. */
export function forCardHolders(action: () => void, explain: () => void = MemberCardPopUps.showLinkCardPopUp): void {
  if (MemberSession.isOrvelle()) action();
  else explain();
}

/** With parameters of its own: the page may be open already, for a gift card. */
export const activatePrepaidCard = () => forCardHolders(() => NavigationService.navigate('EgiftRedeemTC', {}));

export const addGiftCard = () =>
  forCardHolders(() => NavigationService.navigate('AddEgiftCardPage'), MemberCardPopUps.orvelleOnlyPopUp);

function openFaq(): void {
  const url = StaticContentLookup.getFAQ() || `${backendUrl('webShop')}/faq`;
  NavigationService.navigate('Webview', { url, title: I18n.translate('eWallet_main_button_faq') });
}

/** Or explains why the card cannot pay. The current screen must render `CheckoutPaymentPasswordBottomSheet`. */
export function openPayCode(card: WalletCard, kind: 'prepaid' | 'gift'): void {
  const { cardId = '', cardFace } = card;
  const status = statusOf(card);
  // The backend decides on a prepaid card that is not disabled.
  if (kind === 'gift' ? status === 'active' : card.cardStatus?.toLowerCase() !== 'disable') {
    const type = kind === 'gift' ? 'TYPE_EGIFT_QRCODE' : 'TYPE_PREPAID_QRCODE';
    TransactionPasswordFlow.transactionPassword({ type, id: cardId, cardFace });
  } else if (status === 'disable') {
    Dialogs.showLocal('', { message: I18n.translate('eWallet_main_alertMessage_prepayCardDisabled', { R1: cardId }) });
  } else {
    AlertEvents.showAlert({
      alertType: AlertEvents.AlertType.POPUP,
      message: I18n.translate('eWallet_main_alertMessage_prepayCardCancelled', { R1: cardId }),
      leftBtnTxt: I18n.translate('general_ok'),
      rightBtnTxt: I18n.translate('eWallet_main_button_faq'),
      onRightBtnPress: openFaq,
    });
  }
}

/** From a result page: the pages before it are of no use any more. */
export function backToWallet(params?: { isBacktoMyAccount: true }): void {
  NavigationService.popToTop();
  NavigationService.push('EWalletCR', params);
}
