import { marketFacts } from '@/config/market-facts';
import type { LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { CASE_FOUR_RESET_PASSWORD_DEEP_LINK as actionCase, resetFormId as formId } from './cases';

/** The link of a reset mail: `RESETPASSWORD?token=…`. */
export const resetLink: LinkTarget = {
  token: 'RESETPASSWORD',
  open(_id, { token }) {
    // Below the form, so that a shopper whose link has expired goes back to ask for a new one.
    NavigationService.navigate('ForgetPasswordPage');
    if (!token) return;
    if (marketFacts().hasPointrove) {
      NavigationService.push('ForgetPasswordStepFormPageHK', { actionCase, formId, fillInData: { token } });
    } else {
      NavigationService.push('ForgetPasswordStepFormPage', { actionCase, formId, token });
    }
  },
};
