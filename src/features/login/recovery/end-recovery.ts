import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { countryOf } from '@/config/region-service';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenNavigation } from '@/navigation/routes';
import { isRecoveryPage } from '@/navigation/sign-in';
import { currentStore } from '@/store/current-store';
import { CASE_ONE_EMAIL, CASE_THREE_RESET_PASSWORD, type RecoveryCase, resetFormId, setsPassword } from './cases';

/** In another market than the chosen one the password cannot be used at once. */
export function showPasswordChanged(otherMarket?: string): void {
  const name = currentStore.state()?.store.baseSites?.find(({ uid }) => uid === otherMarket)?.name;
  const message = otherMarket
    ? I18n.translate('forgetPassword_success_otherMarket', { R1: name ?? countryOf(otherMarket) })
    : I18n.translate('forgetPassword_success_message');
  Dialogs.showLocalWithTitle('forgetPassword_success', '', { message });
}

/** Even without a sign-in page below them: their codes and tokens are used up. */
export function closeRecovery(navigation: ScreenNavigation): void {
  const { routes } = navigation.getState();
  NavigationService.pop(routes.length - 1 - routes.findLastIndex(({ name }) => !isRecoveryPage(name)));
}

function goToLogin(navigation: ScreenNavigation): void {
  closeRecovery(navigation);
  NavigationService.navigate('Login');
}

/** What follows an accepted recovery form, outside Hong Kong. */
export function finishAllStepAction(
  navigation: ScreenNavigation,
  actionCase: RecoveryCase,
  token = '',
  otherMarket?: string,
): void {
  if (actionCase === CASE_ONE_EMAIL) {
    Dialogs.showLocalWithTitle('forgetPassword_api_send_email_title', 'forgetPassword_api_send_email_context', {
      onOneBtnPress: () => goToLogin(navigation),
    });
  } else if (setsPassword(actionCase)) {
    showPasswordChanged(otherMarket);
    if (otherMarket) closeRecovery(navigation);
    else goToLogin(navigation);
  } else {
    navigation.push('ForgetPasswordStepFormPage', {
      actionCase: CASE_THREE_RESET_PASSWORD,
      formId: resetFormId,
      token,
    });
  }
}
