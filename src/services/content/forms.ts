import { Platform } from 'react-native';
import { all, call } from 'redux-saga/effects';
import { ApiEndpoints } from '@/network/api-endpoints';
import { getOptionListKeys } from '@/rules/forms/option-list-keys';
import { FormActions } from '@/store/form/actions';
import { defineCalls } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { eventProgramme, firstLaunchProgramme } from './affiliate-programmes';
import { AppConfigSaga } from './app-config';
import { afterLossOfForm } from './submitted-forms';

const stepRecords: Partial<Record<string, typeof ApiEndpoints.formStepIdValidateAndPrepareNextStepAPI>> = {
  PATCH: ApiEndpoints.formStepIdValidateAndPrepareNextStepPatchAPI,
  PUT: ApiEndpoints.formStepIdValidateAndPrepareNextStepPutAPI,
  GET: ApiEndpoints.formStepIdValidateAndPrepareNextStepGetAPI,
};

const isIos = Platform.OS === 'ios';

/** Each list is also stored; one that fails is missing from the result and does not stop the others. */
function* loadOptionLists(names: string[]): Steps<unknown[]> {
  const replies: (Reply | undefined)[] = yield all(names.map((field) => call(AppConfigSaga.getFieldOption, { field })));
  return replies.map((reply) => reply?.data);
}

export const FormsSaga = defineCalls(FormActions, {
  getAppIconList: {
    mode: 'latest',
    record: ApiEndpoints.appIconListAPI,
    data: ({ request }) => ({ platform: request.platform }),
    success: [dispatch(FormActions.getAppIconListSuccess, 'copy')],
    failure: [dispatch(FormActions.getAppIconListFailure, 'wrappedError')],
  },
  postFormFieldByFormId: {
    record: ApiEndpoints.formsFormIdAPI,
    path: ({ request: { formId, baseSiteId } }) => ({ formId, baseSiteId }),
    check: ({ status, data }) => status === 200 && Boolean(data),
    success: [callback('onSuccess', 'response')],
    failure: [callback('onFailure', 'rawError')],
  },
  postFormsFormId: {
    underOverlay: true,
    record: ApiEndpoints.formsFormIdAPI,
    path: ({ request: { formId, baseSiteId } }) => ({ formId, baseSiteId }),
    success: [
      ({ response, body }) => (response?.status === 200 ? loadOptionLists(getOptionListKeys(body)) : undefined),
      callback('postFormsSuccess', 'response'),
      dispatch(FormActions.postFormsFormIdSuccess, 'copy'),
    ],
    failure: [
      callback('postFormsFailure', 'networkError'),
      dispatch(FormActions.postFormsFormIdFailure, 'wrappedError'),
    ],
  },
  postFormStepIdValidateAndPrepareNextStep: {
    record: ({ request }) =>
      stepRecords[request.requestMethod ?? ''] ?? ApiEndpoints.formStepIdValidateAndPrepareNextStepAPI,
    path: ({ request: { formStepLink, baseSiteId } }) => ({
      submitLink: formStepLink.replace(/^\//, ''),
      baseSiteId,
    }),
    data: ({ request }) => request.submitData,
    success: [
      dispatch(FormActions.postFormStepIdValidateAndPrepareNextStepSuccess, 'copy'),
      callback('formValidateSuccess', 'response'),
    ],
    failure: [
      dispatch(FormActions.postFormStepIdValidateAndPrepareNextStepFailure, 'wrappedError'),
      callback('formValidateFailure', 'networkError'),
    ],
    afterLoss: afterLossOfForm,
  },
  postFormStepIdValidation: {
    isRead: true,
    mode: 'latest',
    record: ApiEndpoints.formStepIdValidationAPI,
    path: ({ request }) => ({ formId: request.formId, formStepId: request.formStepId }),
    success: [dispatch(FormActions.postFormStepIdValidationSuccess, 'copy')],
    failure: [dispatch(FormActions.postFormStepIdValidationFailure, 'wrappedError')],
  },
  getXborderSupportedcountries: {
    mode: 'latest',
    record: ApiEndpoints.xborderSupportedcountriesAPI,
    success: [dispatch(FormActions.getXborderSupportedcountriesSuccess, 'copy')],
    failure: [dispatch(FormActions.getXborderSupportedcountriesFailure, 'wrappedError')],
  },
  getConfigParam: {
    mode: 'latest',
    record: ApiEndpoints.configParamAPI,
    data: { fields: 'FULL' },
    success: [dispatch(FormActions.getConfigParamSuccess, 'copy')],
    failure: [dispatch(FormActions.getConfigParamFailure, 'wrappedError')],
  },
  submitContactUsForm: {
    afterLoss: { ignore: 'No page sends it.' },
    mode: 'latest',
    record: ApiEndpoints.submitContactUsFormAPI,
    data: ({ payload }) => payload,
    success: [dispatch(FormActions.submitContactUsFormSuccess)],
    failure: [dispatch(FormActions.submitContactUsFormFailure, 'wrappedError')],
  },
  submitTrackOmguk: {
    mode: 'latest',
    record: ApiEndpoints.getTrackOmgukApi,
    path: ({ payload }) => ({
      ...eventProgramme(payload.region),
      action: payload.action,
      advertingIdKey: isIos ? 'IFA' : 'GoogleID',
      advertingId: payload.advertisingId ?? '',
    }),
    query: ({ payload }) => ({ ex2: payload.ex2 || undefined }),
    success: [dispatch(FormActions.submitTrackOmgukSuccess)],
    failure: [dispatch(FormActions.submitTrackOmgukFailure, 'wrappedError')],
  },
  submitFirstTrackOmguk: {
    mode: 'latest',
    record: ApiEndpoints.getFirstTrackOmgukApi,
    path: ({ payload }) => ({
      ...firstLaunchProgramme(payload.region),
      appid: payload.appID,
      advertingIdKey: isIos ? 'IFA' : 'GoogleID',
      advertingId: payload.advertisingId ?? '',
      ex2: isIos ? 'IOS' : 'ANDROID',
      deviceip: payload.DeviceIP ?? '',
      appversion: payload.AppVersion,
    }),
    query: ({ payload }) => (isIos ? { IFV: payload.ifv ?? '' } : { SSKEY: payload.sskey ?? '' }),
    success: [dispatch(FormActions.submitFirstTrackOmgukSuccess), callback('onSuccess')],
    failure: [dispatch(FormActions.submitFirstTrackOmgukFailure, 'wrappedError'), callback('onFailure')],
  },
  getIPAddress: {
    mode: 'latest',
    record: ApiEndpoints.getIPAddressApi,
    path: ({ payload }) => ({ region: payload.region }),
    success: [dispatch(FormActions.getIPAddressSuccess, 'result'), callback('payload.onSuccess', 'result')],
    failure: [dispatch(FormActions.getIPAddressFailure, 'wrappedError'), callback('payload.onFailure', 'networkError')],
  },
  getOptionList: {
    isRead: true,
    *steps({ request }): Steps {
      return { data: yield* loadOptionLists(request.name) };
    },
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
  },
  getCaptcha: {
    mode: 'latest',
    record: ApiEndpoints.getCaptcha,
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'networkError')],
  },
  pointroveAccountValidate: {
    isRead: true,
    mode: 'latest',
    record: ({ request }) =>
      request.queryString
        ? ApiEndpoints.pointroveAccountValidateForceUpgradeAPI
        : ApiEndpoints.pointroveAccountValidateAPI,
    path: ({ request }) => request.queryString ?? {},
    data: ({ payload }) => payload,
    success: [
      callback('pointroveAccountValidateSuccess', 'response'),
      dispatch(FormActions.pointroveAccountValidateSuccess, 'copy'),
    ],
    failure: [
      callback('pointroveAccountValidateFailure', 'networkError'),
      dispatch(FormActions.pointroveAccountValidateFailure, 'wrappedError'),
    ],
  },
  postGoodOpenRate: {
    isRead: true,
    mode: 'latest',
    record: ApiEndpoints.postGoodOpenRate,
    success: [dispatch(FormActions.postGoodOpenRateSuccess, ({ result }) => result?.isTriggerAction)],
  },
  postTrackingEvents: {
    afterLoss: { ignore: 'Statistics.' },
    record: ApiEndpoints.postTrackingEventsAPI,
    data: ({ request }) => ({ ...request.data }),
    success: [callback('onSuccess', 'body')],
    failure: [callback('onFailure', 'rawError')],
  },
});
