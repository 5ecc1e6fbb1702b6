import { Dialogs } from '@/alerts/dialogs';
import { NavigationService } from '@/navigation/navigation-service';
import type { ScreenNavigation } from '@/navigation/routes';
import { isRecoveryPage } from '@/navigation/sign-in';
import { CASE_ONE_EMAIL, CASE_THREE_RESET_PASSWORD, type RecoveryCase, resetFormId, setsPassword } from './cases';

export const showPasswordChanged = () =>
  Dialogs.showLocalWithTitle('forgetPassword_success', 'forgetPassword_success_message');

/** The recovery's pages are closed even without a sign-in page below them: their codes and tokens are used up. */
function goToLogin(navigation: ScreenNavigation): void {
  const { routes } = navigation.getState();
  NavigationService.pop(routes.length - 1 - routes.findLastIndex(({ name }) => !isRecoveryPage(name)));
  NavigationService.navigate('Login');
}

/** What follows an accepted recovery form, outside Hong Kong. */
export function finishAllStepAction(navigation: ScreenNavigation, actionCase: RecoveryCase, token = ''): void {
  if (actionCase === CASE_ONE_EMAIL) {
    Dialogs.showLocalWithTitle('forgetPassword_api_send_email_title', 'forgetPassword_api_send_email_context', {
      onOneBtnPress: () => goToLogin(navigation),
    });
  } else if (setsPassword(actionCase)) {
    showPasswordChanged();
    goToLogin(navigation);
  } else {
    navigation.push('ForgetPasswordStepFormPage', {
      actionCase: CASE_THREE_RESET_PASSWORD,
      formId: resetFormId,
      token,
    });
  }
}
