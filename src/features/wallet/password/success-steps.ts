import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { EPrepayCardActions } from '@/store/e-prepay-card/actions';
import { notePageInFront, underOverlay } from '@/store/under-overlay';
import type { OperationType, Proof, TransactionPasswordRequest } from './types';

type Step = (proof: Proof, request: TransactionPasswordRequest) => void | Promise<void>;

/** The request for a pay code checks the proof once more. */
const payCodeRequest = (id: string, { password = '', deviceId, deviceToken }: Proof) =>
  deviceToken ? { id, deviceId, deviceToken, loginType: 'biometricLogin' } : { id, password, loginType: '' };

/** In place of an expired code. Nobody needs it any more once the member has left the page on which they asked for it. */
function showPayCode(hasLeft: () => boolean, params: ParamsOf<'EgiftBarcode'>): void {
  if (hasLeft()) return;
  const isShown = NavigationService.currentRouteName() === 'EgiftBarcode';
  NavigationService[isShown ? 'replace' : 'push']('EgiftBarcode', params);
}

/** The step after the proof, if the request has no `onSuccess`. */
export const successSteps: Partial<Record<OperationType, Step>> = {
  async TYPE_PREPAID_QRCODE(proof, { id = '' }) {
    const hasLeft = notePageInFront();
    const { barCode, barCodeExpDate } = await underOverlay(() =>
      ask((done, failed) => EPrepayCardActions.getEPrepayCardGenCode(payCodeRequest(id, proof), done, failed)),
    );
    showPayCode(hasLeft, {
      isGiftCard: false,
      isBacktoMyAccount: true,
      prepayCardId: id,
      prepayCardCode: barCode,
      expiredDate: barCodeExpDate,
    });
  },

  async TYPE_EGIFT_QRCODE(proof, { id = '', cardFace }) {
    const hasLeft = notePageInFront();
    const { barCode, barCodeExpDate } = await underOverlay(() =>
      ask((done, failed) => EGiftCardActions.getEGiftCardGenCode(payCodeRequest(id, proof), done, failed)),
    );
    showPayCode(hasLeft, {
      isGiftCard: true,
      isBacktoMyAccount: true,
      giftCardId: id,
      giftCardCode: barCode,
      expiredDate: barCodeExpDate,
      cardFace,
    });
  },

  async TYPE_PREPAID_ACTIVE() {
    const hasLeft = notePageInFront();
    await underOverlay(() => ask((done, failed) => EPrepayCardActions.postEPrepayCard(done, failed)));
    if (hasLeft()) Toast.show(I18n.translate('eWallet_TYremindPW_label_ThankYou'), { isDone: true });
    else NavigationService.push('EWalletThankYouRemindPW', { isHadTransactionPassword: false });
  },

  TYPE_BIND_TOLVARYPAY: () => NavigationService.push('TolvarypaySetupSuccessBackPage'),

  TYPE_RESET_TRANSACTIONPASSWORD: ({ password = '' }) => NavigationService.push('EwalletResetPassword', { password }),
};
