import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: FormActions } = createActions({
  ...triplet('getAppIconList', ['platform']),
  postFormFieldByFormId: ['formId', 'onSuccess', 'onFailure'],
  ...triplet('postFormsFormId', ['formId', 'postFormsSuccess', 'postFormsFailure']),
  ...triplet('pointroveAccountValidate', [
    'payload',
    'pointroveAccountValidateSuccess',
    'pointroveAccountValidateFailure',
    'queryString',
  ]),
  ...triplet('postFormStepIdValidateAndPrepareNextStep', [
    'formStepLink',
    'formValidateSuccess',
    'formValidateFailure',
    'submitData',
    'requestMethod',
  ]),
  ...triplet('postFormStepIdValidation', ['formId', 'formStepId']),
  ...triplet('getXborderSupportedcountries', null),
  ...triplet('getConfigParam', ['fields']),
  getOptionList: ['name', 'onSuccess', 'onFailure'],
  ...triplet('submitContactUsForm', ['baseSiteId', 'payload'], null),
  ...triplet('submitTrackOmguk', ['payload'], null),
  ...triplet('submitFirstTrackOmguk', ['payload', 'onSuccess', 'onFailure'], null),
  ...triplet('getIPAddress', ['payload']),
  getCaptcha: ['onSuccess', 'onFailure'],
  addInAppTime: ['payload'],
  postGoodOpenRate: null,
  postGoodOpenRateSuccess: ['payload'],
  postTrackingEvents: ['data', 'onSuccess', 'onFailure'],
});
