import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { NavigationService } from '@/navigation/navigation-service';
import { CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER, CASE_ONE_EMAIL, CASE_TWO_INFO, type RecoveryCase } from './cases';

export interface RecoveryMethod {
  textKey: string;
  isOn(): unknown;
  open(): void;
}

function openForm(actionCase: RecoveryCase, formId: string, pointroveFormId = formId): void {
  if (marketFacts().hasPointrove) {
    NavigationService.navigate('ForgetPasswordStepFormPageHK', { actionCase, formId: pointroveFormId });
  } else {
    NavigationService.navigate('ForgetPasswordStepFormPage', { actionCase, formId });
  }
}

const methods: RecoveryMethod[] = [
  {
    textKey: 'forgetPassword_title_1',
    isOn: () => BuConfigFlags.isResetPasswordByEmailOn(),
    open: () => openForm(CASE_ONE_EMAIL, 'mobileForgottenPasswordByEmailForm', 'forgetPwdByEmailForm_m'),
  },
  {
    textKey: 'forgetPassword_title_2',
    isOn: () => BuConfigFlags.isResetPasswordByMemberInfoOn(),
    open: () => openForm(CASE_TWO_INFO, 'mobileForgottenPasswordByMemberInfoForm'),
  },
  {
    textKey: 'forgetPassword_title_3',
    isOn: () => BuConfigFlags.isResetPasswordByContactUsOn(),
    open: () => NavigationService.navigate(FAScreenNameNPageTypes.my_account_contactus),
  },
  {
    textKey: 'forgetPassword_title_4',
    isOn: () => BuConfigFlags.isResetPasswordByMobileOn(),
    open: () =>
      openForm(CASE_FOUR_RESET_PASSWORD_BY_PHONE_NUMBER, 'mobileForgottenPasswordBySMSForm', 'forgetPwdBySMSForm_m'),
  },
];

/** The market's methods to recover an account. */
export const offeredMethods = (): RecoveryMethod[] => methods.filter((way) => way.isOn());
