import type { Calls } from '../call';
import { Refusal } from '../refusal';
import { issueCaptcha } from './captcha';
import { formRecord } from './define';
import { refuseTakenContact } from './definitions/loyalty-registration';
import { fieldOptions } from './options';
import { postalCodeOf } from './place-lists';
import { findForm, submitForm, validateStep } from './submit';

export const formCalls = {
  formsFormIdAPI: (call) => formRecord(call, findForm(call, call.path.formId)),
  formStepIdValidationAPI: validateStep,
  formStepIdValidateAndPrepareNextStepAPI: submitForm('POST'),
  formStepIdValidateAndPrepareNextStepPatchAPI: submitForm('PATCH'),
  formStepIdValidateAndPrepareNextStepPutAPI: submitForm('PUT'),
  formStepIdValidateAndPrepareNextStepGetAPI: submitForm('GET'),
  pointroveAccountValidateAPI(call) {
    const { uid: email, mobileNumber: mobile, defaultAddress } = call.body;
    refuseTakenContact(call, { email, mobile, countryCode: defaultAddress?.mobileNumberCountryCode });
    return {};
  },
  // An upgrade requires an account.
  pointroveAccountValidateForceUpgradeAPI: () => ({}),

  getFieldOption(call) {
    // A key may contain a parent too: "CITY/TW".
    const [type = '', parent] = (call.path.Field ?? '').split('/');
    return { fieldOptions: fieldOptions(call, type, parent) };
  },
  getFieldOptionByParentValue: (call) => ({
    fieldOptions: fieldOptions(call, call.path.fieldName ?? '', call.path.parentValue),
  }),
  getFieldOptionEnquirySubject: (call) => ({ fieldOptions: fieldOptions(call, 'ENQUIRY_SUBJECT') }),
  getPostOfficePostalCode: postalCodeOf,
  getCaptcha: issueCaptcha,
  submitContactUsFormAPI(call) {
    if (!call.body.message) throw new Refusal('E150003', 'An enquiry needs a message');
    return {};
  },
} satisfies Calls;
