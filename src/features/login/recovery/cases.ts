/** Recovery by e-mail. */
export const CASE_ONE_EMAIL = 0;
/** Recovery by information that only the member knows. */
export const CASE_TWO_INFO = 1;
/** The new password, after a recovery. */
export const CASE_THREE_RESET_PASSWORD = 2;
/** The new password, for a member who has followed a reset link. */
export const CASE_FOUR_RESET_PASSWORD_DEEP_LINK = 3;
/** Recovery by a code in a text message. */
export const CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER = 4;

export type RecoveryCase = 0 | 1 | 2 | 3 | 4;

export const resetFormId = 'mobileResetPasswordForm';

export const setsPassword = (actionCase: RecoveryCase): boolean =>
  actionCase === CASE_THREE_RESET_PASSWORD || actionCase === CASE_FOUR_RESET_PASSWORD_DEEP_LINK;

/** The keys of a case's title and of its button. */
export function textsOf(actionCase: RecoveryCase) {
  const isForgotten = actionCase === CASE_ONE_EMAIL || actionCase === CASE_TWO_INFO;
  return {
    title: isForgotten ? 'forget_password_title' : 'resetPassword_title',
    button: setsPassword(actionCase) ? 'reset_password_button_update_password' : 'forget_password_button_continue',
  };
}
