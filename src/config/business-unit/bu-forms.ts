import { marketConfig } from './bu-config-read';

/**
 * Keys of the section `DYNAMIC_FORM`, of which the first one set counts; the last entry is the id of the default form.
 */
type FormChoice = readonly string[];

/** Server-defined forms by the getter of their id. */
export const forms = {
  getAddressCreateFormId: ['ADDRESS_CREATE_FORM_ID', 'mobileAccountCreateDeliveryAddressForm'],
  getAddressEditFormId: ['ADDRESS_EDIT_FORM_ID', 'mobileAccountEditDeliveryAddressForm'],
  getBillingAddressCreateFormId: ['BILLING_ADDRESS_CREATE_FORM_ID', 'mobileAccountCreateDeliveryAddressForm'],
  getBillingAddressEditFormId: ['BILLING_ADDRESS_EDIT_FORM_ID', 'mobileAccountEditDeliveryAddressForm'],
  getCheckoutHomeAddressCreateFormId: [
    'CHECKOUT_HOME_ADDRESS_CREATE_FORM_ID',
    'ADDRESS_CREATE_FORM_ID',
    'mobileCreateHomeDeliveryInfo',
  ],
  getCheckoutHomeAddressEditFormId: [
    'CHECKOUT_HOME_ADDRESS_EDIT_FORM_ID',
    'ADDRESS_EDIT_FORM_ID',
    'mobileEditHomeDeliveryInfo',
  ],
  getExtendedClickAndCollectAddressCreateFormId: [
    'EXTENDED_CLICK_AND_COLLECT_ADDRESS_CREATE_FORM_ID',
    'mobileExtendedCreateClickAndCollectInfo',
  ],
  getExtendedClickAndCollectAddressEditFormId: [
    'EXTENDED_CLICK_AND_COLLECT_ADDRESS_EDIT_FORM_ID',
    'mobileExtendedEditClickAndCollectInfo',
  ],
  getExtendedHomeDeliveryAddressCreateFormId: [
    'EXTENDED_HOME_DELIVERY_ADDRESS_CREATE_FORM_ID',
    'mobileExtendedCreateHomeDeliveryInfo',
  ],
  getExtendedHomeDeliveryAddressEditFormId: [
    'EXTENDED_HOME_DELIVERY_ADDRESS_EDIT_FORM_ID',
    'mobileExtendedEditHomeDeliveryInfo',
  ],
  getLoginFormId: ['POINTROVE.LOGIN', 'loginForm_m'],
  getFirstSignInFormId: ['POINTROVE.FIRST_SIGNIN', 'firstSignInForm_m'],
  getPointroveOTPFormId: ['POINTROVE.OTP', 'otpPopupForm_m'],
  getPointroveRegFormId: ['POINTROVE.REGISTRATION', 'registrationForm_m'],
  getProfileFormId: ['PROFILE_FORM_ID', 'mobileProfileForm'],
  getPurchaseFormId: ['PURCHASE_FORM_ID', 'mobilePurchaseMemberCardForm'],
  getCombinedRegistrationFormId: ['COMBINED_REGISTRATION_FORM_ID', 'mobileExtendedRegistrationForm'],
  getCombinedActivateMemberCardFormId: [
    'COMBINED_ACTIVATE_MEMBER_CARD_FORM_ID',
    'mobileExtendedActivateMemberCardForm',
  ],
  getEshopperRegistrationFormId: ['ESHOPPER_REGISTRATION_FORM_ID', 'mobileEshopperRegistrationForm'],
  getMemberCardRegistrationFormId: ['MEMBER_CARD_REGISTRATION_FORM_ID', 'mobileMemberCardRegistrationForm'],
  getMobileLoginOtpFormId: ['MOBILE_LOGIN_OTP_FORM_ID', 'mobileUpdateMobileNumberForm'],
  getOrderEnquiryFormId: ['ORDER_ENQUIRY_FORM_ID', 'mobileOrderEnquiryForm'],
  getContactUsFormId: ['CONTACT_US_FORM_ID', 'mobileContactUsForm'],
  getUpdateMemberInfoFormId: ['UPDATE_MEMBER_INFO_FORM_ID', 'mobileUpdateMemberInfoForm'],
} satisfies Record<string, FormChoice>;

/** Address forms: with address suggestions, and without. */
export const addressForms = {
  getAddressCreateFormWithSuggestionId: {
    suggesting: ['ADDRESS_CREATE_FORM_WITH_SUGGESTION_ID', 'mobileCreateDeliveryAddressWithSuggestionForm'],
    plain: forms.getAddressCreateFormId,
  },
  getAddressEditFormWithSuggestionId: {
    suggesting: ['ADDRESS_EDIT_FORM_WITH_SUGGESTION_ID', 'mobileEditDeliveryAddressWithSuggestionForm'],
    plain: forms.getAddressEditFormId,
  },
  getBillingAddressCreateFormWithSuggestionId: {
    suggesting: [
      'BILLING_ADDRESS_CREATE_FORM_ID_WITH_SUGGESTION_ID',
      'mobileAccountCreateBillingAddressWithSuggestionForm',
    ],
    plain: forms.getBillingAddressCreateFormId,
  },
  getBillingAddressEditFormWithSuggestionId: {
    suggesting: [
      'BILLING_ADDRESS_EDIT_FORM_ID_WITH_SUGGESTION_ID',
      'mobileAccountEditBillingAddressWithSuggestionForm',
    ],
    plain: forms.getBillingAddressEditFormId,
  },
  getCheckoutHomeAddressCreateFormWithSuggestionId: {
    suggesting: [
      'CHECKOUT_HOME_ADDRESS_CREATE_FORM_WITH_SUGGESTION_ID',
      'ADDRESS_CREATE_FORM_WITH_SUGGESTION_ID',
      'mobileCreateDeliveryAddressWithSuggestionForm',
    ],
    plain: forms.getCheckoutHomeAddressCreateFormId,
  },

  // No screen uses these yet.
  getCheckoutHomeAddressEditFormWithSuggestionId: {
    suggesting: [
      'CHECKOUT_HOME_ADDRESS_EDIT_FORM_WITH_SUGGESTION_ID',
      'ADDRESS_EDIT_FORM_WITH_SUGGESTION_ID',
      'mobileEditDeliveryAddressWithSuggestionForm',
    ],
    plain: forms.getCheckoutHomeAddressEditFormId,
  },
} satisfies Record<string, { suggesting: FormChoice; plain: FormChoice }>;

/** The form of the Hong Kong loyalty programme that follows a sign-in, by the result that the backend named. */
export const loginResultForms: Record<string, FormChoice> = {
  QX1_FORCE_UPGRADE: ['POINTROVE.QX1_FORCE_UPGRADE_VERIFY_EMAIL', 'verifyForceUpgradeEmailTokenForm_m'],
  '/register/linkcard/verify': ['POINTROVE.QX1_FORCE_UPGRADE_MEMBER_CARD', 'upgradeMemberCardForm_m'],
  QX1_BIND_CARD: ['POINTROVE.QX1_BIND_CARD', 'linkMemberCardForm_m'],
  QX1_BIND_CARD_PWD_VERIFY: ['POINTROVE.QX1_BIND_CARD_PWD_VERIFY', 'linkMemberCardwPwdForm_m'],
  FIRST_SIGNIN: ['POINTROVE.FIRST_SIGNIN', 'firstSignInForm_m'],
  QX2_ESHOPPER_FLAG_N: ['POINTROVE.QX2_ESHOPPER_FLAG_N', 'qx2EshopperFlagNForm_m'],
};

/** The id of the form to open. */
export function formId(choice: FormChoice): string {
  const section = marketConfig().DYNAMIC_FORM;
  const keys = choice.slice(0, -1);
  const set = keys.map((key) => key.split('.').reduce((value, part) => value?.[part], section));
  return set.find((id) => id && typeof id === 'string') ?? choice.at(-1) ?? '';
}
