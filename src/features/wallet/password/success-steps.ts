import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import { ask } from '@/store/ask';
import { EGiftCardActions } from '@/store/e-gift-card/actions';
import { EPrepayCardActions } from '@/store/e-prepay-card/actions';
import { pageInFront, underOverlay } from '@/store/under-overlay';
import type { OperationType, Proof, TransactionPasswordRequest } from './types';

type Step = (proof: Proof, request: TransactionPasswordRequest) => void | Promise<void>;

/** The request for a pay code checks the proof once more. */
const payCodeRequest = (id: string, { password = '', deviceId, deviceToken }: Proof) =>
  deviceToken ? { id, deviceId, deviceToken, loginType: 'biometricLogin' } : { id, password, loginType: '' };

/** In place of an expired code. Nobody needs it any more once the member has left the page on which they asked for it. */
function showPayCode(page: string | undefined, params: ParamsOf<'EgiftBarcode'>): void {
  if (pageInFront.key() !== page) return;
  const isShown = NavigationService.currentRouteName() === 'EgiftBarcode';
  NavigationService[isShown ? 'replace' : 'push']('EgiftBarcode', params);
}

/** The step after the proof, if the request has no `onSuccess`. */
export const successSteps: Partial<Record<OperationType, Step>> = {
  async TYPE_PREPAID_QRCODE(proof, { id = '' }) {
    const page = pageInFront.key();
    const { barCode, barCodeExpDate } = await underOverlay(() =>
      ask((done, failed) => EPrepayCardActions.getEPrepayCardGenCode(payCodeRequest(id, proof), done, failed)),
    );
    showPayCode(page, {
      isGiftCard: false,
      isBacktoMyAccount: true,
      prepayCardId: id,
      prepayCardCode: barCode,
      expiredDate: barCodeExpDate,
    });
  },

  async TYPE_EGIFT_QRCODE(proof, { id = '', cardFace }) {
    const page = pageInFront.key();
    const { barCode, barCodeExpDate } = await underOverlay(() =>
      ask((done, failed) => EGiftCardActions.getEGiftCardGenCode(payCodeRequest(id, proof), done, failed)),
    );
    showPayCode(page, {
      isGiftCard: true,
      isBacktoMyAccount: true,
      giftCardId: id,
      giftCardCode: barCode,
      expiredDate: barCodeExpDate,
      cardFace,
    });
  },

  async TYPE_PREPAID_ACTIVE() {
    const page = pageInFront.key();
    await underOverlay(() => ask((done, failed) => EPrepayCardActions.postEPrepayCard(done, failed)));
    if (pageInFront.key() === page) {
      NavigationService.push('EWalletThankYouRemindPW', { isHadTransactionPassword: false });
    } else Toast.show(I18n.translate('eWallet_TYremindPW_label_ThankYou'), { isDone: true });
  },

  TYPE_BIND_TOLVARYPAY: () => NavigationService.push('TolvarypaySetupSuccessBackPage'),

  TYPE_RESET_TRANSACTIONPASSWORD: ({ password = '' }) => NavigationService.push('EwalletResetPassword', { password }),
};
