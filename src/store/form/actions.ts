import type { FieldOption } from '@/records/app-config';
import type { Captcha, FormDefinition } from '@/records/form';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, Done, Failed, Replied } from '../request-types';

/** What advertising partners are told of a visit. */
interface Visit {
  region: string;
  advertisingId?: string | null;
}

type Requests = {
  getAppIconList: [platform: string];
  // The last parameter of these and of a step is the market of a form that does not belong to the chosen one.
  postFormFieldByFormId: [
    formId: string,
    onSuccess?: Replied<FormDefinition>,
    onFailure?: (error: unknown) => void,
    baseSiteId?: string,
  ];
  postFormsFormId: [
    formId: string,
    postFormsSuccess?: Replied<FormDefinition>,
    postFormsFailure?: Failed,
    baseSiteId?: string,
  ];
  pointroveAccountValidate: [
    account: object,
    pointroveAccountValidateSuccess?: Replied,
    pointroveAccountValidateFailure?: Failed,
    /** The places of the path, for members who must upgrade their account. */
    queryString?: Record<string, string>,
  ];
  /** The link of a step is the path that it is sent to. */
  postFormStepIdValidateAndPrepareNextStep: [
    formStepLink: string,
    formValidateSuccess?: Replied,
    formValidateFailure?: Failed,
    submitData?: object,
    requestMethod?: string,
    baseSiteId?: string,
  ];
  postFormStepIdValidation: [formId: string, formStepId: string];
  getXborderSupportedcountries: [];
  getConfigParam: [];
  /** Answers with one list for each name; one that could not be loaded is missing. */
  getOptionList: [names: string[], ...Callbacks<({ fieldOptions?: FieldOption[] } | undefined)[], unknown>];
  submitContactUsForm: [baseSiteId: string, enquiry: object];
  submitTrackOmguk: [visit: Visit & { action: string; ex2?: string }];
  submitFirstTrackOmguk: [
    visit: Visit & {
      appID?: string;
      DeviceIP?: string;
      AppVersion?: string;
      ifv?: string | null;
      sskey?: string | null;
    },
    onSuccess?: Done,
    onFailure?: Done,
  ];
  getIPAddress: [request: { region: string; onSuccess?: (answer: { ipAddress?: string }) => void; onFailure?: Failed }];
  getCaptcha: Callbacks<Captcha>;
  addInAppTime: [seconds: number];
  postGoodOpenRate: [];
  postTrackingEvents: [events: object, onSuccess?: Done, onFailure?: Done];
};

export const { ActionTypes, Actions: FormActions } = createActions({
  ...triplet('getAppIconList', ['platform']),
  postFormFieldByFormId: ['formId', 'onSuccess', 'onFailure', 'baseSiteId'],
  ...triplet('postFormsFormId', ['formId', 'postFormsSuccess', 'postFormsFailure', 'baseSiteId']),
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
    'baseSiteId',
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
}).typed<Requests>();
