import { marketFacts } from '@/config/market-facts';
import type { LinkTarget } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';
import { CASE_FOUR_RESET_PASSWORD_DEEP_LINK as actionCase, resetFormId as formId } from './cases';

/** The link of a reset mail: `RESETPASSWORD?token=…`. */
export const resetLink: LinkTarget = {
  token: 'RESETPASSWORD',
  open(_id, { token }) {
    if (!token) return NavigationService.navigate('ForgetPasswordPage');
    return marketFacts().hasPointrove
      ? NavigationService.push('ForgetPasswordStepFormPageHK', { actionCase, formId, fillInData: { token } })
      : NavigationService.push('ForgetPasswordStepFormPage', { actionCase, formId, token });
  },
};
