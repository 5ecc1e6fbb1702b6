import type {
  AppConfigEntry,
  BuConfigList,
  FieldOption,
  LanguageRecord,
  MaintenanceInfo,
  MessageRecord,
  ServerTime,
  StaticContentEntry,
  WelcomePage,
} from '@/records/app-config';
import type { TessapassRegion } from '@/records/store';
import type { AppAction } from '../create-actions';
import { createReducer } from '../create-reducer';
import { marketLanguages } from '../market-languages';
import { ActionTypes } from './actions';
import { mergeAppConfig, type RemoteSettings, remoteSettings } from './app-config-list';
import { type Attribution, attributionHandlers, noAttribution } from './attribution';
import { cleanTexts, isRecord } from './translation-texts';

/** What the middleware tells the app about itself. */
export interface AppState extends Attribution, RemoteSettings {
  appConfigList: AppConfigEntry[];
  buConfigList: BuConfigList;
  appMsgList: MessageRecord[];
  /** Absent until loaded. */
  staticContentList?: StaticContentEntry[];
  welcomePageList: WelcomePage[];
  tessacardRegionList: TessapassRegion[];
  /** Texts that take precedence over those shipped with the app. */
  translations: Record<string, unknown>;
  /** Languages of the market that the configuration was loaded for. Absent until loaded. */
  languages?: LanguageRecord[];
  defaultLanguage?: string;
  /** Options of form fields by option list. */
  optionsList: Record<string, FieldOption[]>;
  serverTime?: ServerTime;
  maintenanceInfo?: MaintenanceInfo;
  /** The version of the terms that was accepted, by market. */
  buTermsAgreement: Record<string, number>;
  buTermsShowing: boolean;
  postOfficePostalCode: { city?: string; district?: string; addressLine1?: string };
  isFirstClickDigitalReceipt: boolean;
  appInitDone: boolean;
  loading: boolean;
  /** Why the start of the app failed. */
  error: unknown;
}

export const initialState: AppState = {
  ...noAttribution,
  appConfigList: [],
  buConfigList: {},
  appMsgList: [],
  welcomePageList: [],
  tessacardRegionList: [],
  translations: {},
  optionsList: {},
  postOfficePostalCode: {},
  buTermsAgreement: {},
  buTermsShowing: false,
  isFirstClickDigitalReceipt: false,
  appInitDone: false,
  loading: false,
  error: null,
};

function getAppConfigListSuccess(state: AppState, { data }: AppAction): AppState {
  const answer: AppConfigEntry[] | undefined = data?.data;
  if (!answer?.length) return state;
  const appConfigList = data.key ? mergeAppConfig(state.appConfigList ?? [], answer, data.key) : [...answer];
  return { ...state, ...remoteSettings(appConfigList), appConfigList };
}

/** A market that the answer lacks keeps the record that it has. A new one has none: the app's defaults then count. */
function getBuConfigSuccess(state: AppState, { data }: AppAction): AppState {
  const { baseSiteId } = data;
  const markets = Object.fromEntries(Object.entries(data).filter(([, record]) => isRecord(record)));
  const buConfigList: BuConfigList = { ...state.buConfigList, ...markets, baseSiteId };
  return {
    ...state,
    buConfigList,
    languages: marketLanguages(buConfigList, baseSiteId),
    defaultLanguage: buConfigList[baseSiteId]?.lang_default?.value?.[0],
    error: null,
  };
}

function getFieldOptionSuccess(state: AppState, { data }: AppAction): AppState {
  const options: FieldOption[] = data?.fieldOptions ?? [];
  const [first] = options;
  if (!first) return state;
  const list = `${first.type ?? ''}${data.postfix ?? ''}`;
  return { ...state, optionsList: { ...state.optionsList, [list]: options } };
}

function getAppTranslationSuccess(state: AppState, { data }: AppAction): AppState {
  if (!isRecord(data?.data)) return state;
  return { ...state, translations: cleanTexts(data.data) as Record<string, unknown> };
}

export const reducer = createReducer(initialState, {
  ...attributionHandlers,
  [ActionTypes.GET_APP_CONFIG_LIST_SUCCESS]: getAppConfigListSuccess,
  [ActionTypes.GET_BU_CONFIG_SUCCESS]: getBuConfigSuccess,
  [ActionTypes.GET_BU_CONFIG_FAILURE]: (state, action) => ({ ...state, error: action.error }),
  [ActionTypes.GET_APP_MSG_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    appMsgList: data?.data ?? state.appMsgList,
  }),
  [ActionTypes.GET_STATIC_CONTENT_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    staticContentList: data?.data ?? state.staticContentList,
  }),
  [ActionTypes.GET_WELCOME_PAGE_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    welcomePageList: data?.data ?? state.welcomePageList,
  }),
  [ActionTypes.GET_TESSACARD_REGION_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    tessacardRegionList: data ?? state.tessacardRegionList,
  }),
  [ActionTypes.GET_APP_TRANSLATION_SUCCESS]: getAppTranslationSuccess,
  [ActionTypes.GET_FIELD_OPTION_SUCCESS]: getFieldOptionSuccess,
  [ActionTypes.DELETE_OPTION_LIST]: (state, { optionList }) => ({
    ...state,
    optionsList: { ...state.optionsList, ...optionList },
  }),
  [ActionTypes.GET_SERVER_TIME_SUCCESS]: (state, { data }) => ({
    ...state,
    serverTime: data && { ...data, receivedAt: Date.now() },
  }),
  [ActionTypes.GET_MAINTENANCE_INFO_SUCCESS]: (state, { data }) => ({ ...state, maintenanceInfo: data }),
  [ActionTypes.SET_BU_TERMS_AGREEMENT]: (state, { versionNo, baseSiteId }) => ({
    ...state,
    buTermsAgreement: { ...state.buTermsAgreement, [baseSiteId]: versionNo },
  }),
  [ActionTypes.SET_BU_TERMS_SHOWING]: (state, { isShowingTerms }) => ({ ...state, buTermsShowing: isShowingTerms }),
  [ActionTypes.SET_POST_OFFICE_POSTAL_CODE]: (state, { data }) => ({ ...state, postOfficePostalCode: data ?? {} }),
  [ActionTypes.SET_FIRST_CLICK_DIGITAL_RECEIPT]: (state, { data }) => ({ ...state, isFirstClickDigitalReceipt: data }),
  [ActionTypes.APP_INIT]: (state) => ({ ...state, appInitDone: false, error: null }),
  [ActionTypes.APP_INIT_DONE]: (state, { isDone }) => ({ ...state, appInitDone: isDone }),
  [ActionTypes.SET_LOADING]: (state, { loading }) => ({ ...state, loading: Boolean(loading) }),
});
