import type {
  AppConfigEntry,
  FieldOption,
  FieldOptionList,
  MaintenanceInfo,
  ServerTime,
  SubClubInfo,
  TermsRecord,
  WelcomePage,
} from '@/records/app-config';
import type { CmsPage } from '@/records/cms';
import type { WhatsNewEntry } from '@/records/whats-new';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, Done, Failed, Replied } from '../request-types';

type Requests = {
  /** The answer holds the whole list of the store when the middleware sent none. */
  getAppConfigList: [
    wanted?: { key?: string; category?: string },
    ...Callbacks<{ key?: string; data: AppConfigEntry[] }>,
  ];
  getAppMsgList: [callbacks?: { onSuccess?: Done }];
  getWelcomePageList: [nothing: object, ...Callbacks<{ data?: WelcomePage[] }>];
  getTessacardRegionList: [];
  getBuConfig: [callbacks?: { onSuccess?: (answer: unknown) => void; onFailure?: Failed }];
  setBuTermsAgreement: [versionNo: number, baseSiteId: string];
  setBuTermsShowing: [isShowingTerms: boolean, baseSiteId?: string];
  getBuTermsAgreement: Callbacks<{ data?: TermsRecord }, unknown>;
  postBuTermsAgreement: [
    versionNo: number | string | undefined,
    onSuccess?: Replied,
    onFailure?: (error: unknown) => void,
  ];
  getStaticContentList: Callbacks<unknown>;
  passWaitingRoom: [reason: string, proceed?: (nothing?: undefined) => void, force?: boolean, dropPass?: boolean];
  appInit: [
    how: {
      isSkipBuConfig?: boolean;
      isChangingStore?: boolean;
      tran?: { finish(): void };
      onSuccess?: Done;
      onFailure?: Failed;
    },
  ];
  getHybrisCmsPage: [page: { fields: string; pageType: string; productCode?: string }, ...Callbacks<CmsPage>];
  getFieldOptionByParentValue: [list: { fieldName: string; parentValue: string }, ...Callbacks<FieldOption[], unknown>];
  getFieldOption: [field: string, ...Callbacks<FieldOptionList>];
  getPostOfficePostalCode: [address: object, ...Callbacks<{ data?: string }, unknown>];
  getMaintenanceInfo: Callbacks<MaintenanceInfo | undefined>;
  getServerTime: [onSuccess?: (time: ServerTime) => void, onFailure?: Failed, isSavetime?: boolean, region?: string];
  getSubClubInfo: [club: { type: string }, ...Callbacks<SubClubInfo>];
  getAppTranslation: [wanted?: { lang?: string; onSuccess?: Done }];
  getWhatsNewList: [nothing: object, ...Callbacks<{ data?: WhatsNewEntry[] }>];
  postCheckLongAbsence: [nothing: object, ...Callbacks<{ isLongAbsence?: boolean }>];
};

export const { ActionTypes, Actions: AppConfigActions } = createActions({
  ...triplet('getAppConfigList', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('getAppMsgList', ['payload']),
  ...triplet('getWelcomePageList', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('getTessacardRegionList', null),
  ...triplet('getBuConfig', ['payload', 'onSuccess', 'onFailure']),
  setBuTermsAgreement: ['versionNo', 'baseSiteId'],
  setBuTermsShowing: ['isShowingTerms', 'baseSiteId'],
  getBuTermsAgreement: ['onSuccess', 'onFailure'],
  postBuTermsAgreement: ['versionNo', 'onSuccess', 'onFailure'],
  ...triplet('getStaticContentList', ['onSuccess', 'onFailure']),
  passWaitingRoom: ['reason', 'proceed', 'force', 'dropPass'],
  appInit: ['payload'],
  appInitDone: ['isDone'],
  setLoading: ['loading'],
  ...triplet('getHybrisCmsPage', ['payload', 'onSuccess', 'onFailure']),
  getFieldOptionByParentValue: ['data', 'onSuccess', 'onFailure'],
  ...triplet('getFieldOption', ['field', 'onSuccess', 'onFailure']),
  getPostOfficePostalCode: ['data', 'onSuccess', 'onFailure'],
  setPostOfficePostalCode: ['data'],
  getMaintenanceInfo: ['onSuccess', 'onFailure'],
  getMaintenanceInfoSuccess: ['data'],
  getServerTime: ['onSuccess', 'onFailure', 'isSavetime', 'region'],
  getServerTimeSuccess: ['data'],
  deleteOptionList: ['optionList'],
  ...triplet('getSubClubInfo', ['payload', 'onSuccess', 'onFailure']),
  setSSKey: ['data'],
  setEcid: ['data'],
  setShopbackid: ['data'],
  setUTMSource: ['data'],
  setUTMMedium: ['data'],
  setUTMCampaign: ['data'],
  setUTMTerm: ['data'],
  setUTMContent: ['data'],
  setUTMGclid: ['data'],
  setUTMAclid: ['data'],
  setUTMCp1: ['data'],
  setUTMAnid: ['data'],
  setLastForegroundTime: ['data'],
  ...triplet('getAppTranslation', ['payload']),
  setFirstClickDigitalReceipt: ['data'],
  ...triplet('getWhatsNewList', ['payload', 'onSuccess', 'onFailure']),
  ...triplet('postCheckLongAbsence', ['payload', 'onSuccess', 'onFailure']),
}).typed<Requests>();
