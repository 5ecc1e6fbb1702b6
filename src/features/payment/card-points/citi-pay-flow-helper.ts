import { confirm } from '@/alerts/confirm';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { withContentAddress } from '@/flows/with-content-address';
import { NavigationService } from '@/navigation/navigation-service';
import type { NetworkError } from '@/network/network-error';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';
import { asPaymentFailure } from '../payment-failure';
import { openHome } from '../show-result/go-home';

/** The bank has not recognised the card's holder, or accepts no points for this order. */
const endsOfTheFlow = ['E115019', 'E115023'];

const openTerms = (key: string) =>
  withContentAddress(key, (url) =>
    NavigationService.navigate('Webview', { url, title: I18n.translate('check_out_citi_title') }),
  );

/** Shared by the pages of a payment with card points. */
export const CitiPayFlowHelper = {
  async showNotNowAlert(onExit: () => void = openHome): Promise<void> {
    const leaves = await confirm({
      message: I18n.translate('check_out_citi_pay_leave_pop_up_msg'),
      no: I18n.translate('general_back'),
      yes: I18n.translate('general_exit'),
    });
    if (leaves) onExit();
  },

  redirectToFailPageOrShowAlert(failure: unknown): void {
    const errorCode = String((failure as Partial<NetworkError> | undefined)?.getErrorCode?.());
    const error = asPaymentFailure(failure);
    if (!endsOfTheFlow.includes(errorCode)) Dialogs.showApiError(error.getMessage());
    else NavigationService.navigate('CheckoutCitiPaySmsVertificationFail', { error, errorCode });
  },

  navigateAuthTNC: () => openTerms('CITI_PAY_AUTH_TNC'),
  navigateRedemptionTNC: () => openTerms('CITI_PAY_REDEMPTION_TNC'),

  goHomeThroughWaitingRoom(from: 'CitiPayOTP' | 'CitiPaySuccessful'): void {
    dispatch(AppConfigActions.passWaitingRoom(`${from} go to homepage `, openHome, false, true));
  },
};
