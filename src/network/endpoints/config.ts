import type {
  AppConfigEntry,
  AppIconRecord,
  BuConfigList,
  LanguageRecord,
  MaintenanceInfo,
  MessageRecord,
  ServerTime,
  StaticContentEntry,
  SubClubInfo,
  TermsRecord,
  WelcomePage,
} from '@/records/app-config';
import type { BaseSite, BaseStore, TessapassRegion } from '@/records/store';
import type { WhatsNewEntry } from '@/records/whats-new';
import type { Empty } from '../endpoint-record';
import {
  affiliate,
  aside,
  background,
  commerce,
  crm,
  json,
  memberData,
  middleware,
  recommendations,
  recommended,
  site,
} from './calls';

/** Start-up, configuration, texts and the device itself. */
export const configEndpoints = {
  getMaintenanceInfo: middleware.get<MaintenanceInfo>('/maintenance/info'),
  getAppConfigList: middleware.get<AppConfigEntry[]>('/appConfig/list_v2'),
  getQueueItEnabled: middleware.get<AppConfigEntry[]>('/appConfig/list_v2?key=QUEUE_IT_ENABLED'),
  getBuConfigList: middleware.get<BuConfigList>('/buConfig/list'),
  getAppMsgList: middleware.get<MessageRecord[]>('/message/list', aside),
  getAppTranslation: middleware.get<Record<string, string>>('/translation', aside),
  getStaticContent: middleware.get<StaticContentEntry[]>('/staticContent/all', aside),
  getWelcomePageList: middleware.get<WelcomePage[]>('/welcomePage/list'),
  getBuTermsAgreement: middleware.get<TermsRecord>('/terms', aside),
  postBuTermsAgreement: middleware.post<Empty>('/terms', json),
  // Fails silently: the caller retries.
  getServerTime: middleware.get<ServerTime>('/serverTime', { ...aside, isBackground: true }),
  appIconListAPI: middleware.get<AppIconRecord[]>('/appIcon/list', aside),
  postGoodOpenRate: middleware.post<{ isTriggerAction?: boolean }>('/goodOpenRate', background),
  getIPAddressApi: middleware.get<{ ipAddress?: string }>('/ipAddress?region={{region}}'),
  getTessacardRegionList: middleware.get<TessapassRegion[]>('/tessacard/region/list', aside),
  getwhatsNewPage: middleware.get<WhatsNewEntry[]>('/whatsNew/list'),
  getSubClubInfo: memberData.get<unknown, SubClubInfo>('/subClub/info/{type}'),
  postCheckLongAbsence: recommendations.post<{ isLongAbsence?: boolean }>(`${recommended}/longAbsence`, json),
  getTrackOmgukApi: affiliate.get<Empty>(
    '/track/affiliate?action={action}&mid={mid}&pid={pid}&idKey={advertingIdKey}&id={advertingId}',
  ),
  getFirstTrackOmgukApi: affiliate.get<Empty>(
    '/track/affiliate/install?mid={mid}&pid={pid}&appid={appid}&idKey={advertingIdKey}&id={advertingId}&ex2={ex2}&deviceip={deviceip}&appversion={appversion}',
  ),

  getBaseSites: commerce.get<{ baseSites?: BaseSite[] }>('/basesites'),
  getBaseStores: commerce.get<BaseStore>(`${site}/basestore`, aside),
  getLanguages: commerce.get<{ languages?: LanguageRecord[]; defaultLanguage?: LanguageRecord }>(
    `${site}/languages`,
    aside,
  ),
  configParamAPI: commerce.get<{ configuration?: AppConfigEntry[] }>(`${site}/configurations`),

  // Trackers
  postTrackingEventsAPI: middleware.post<Empty>('/tracking/events?region={baseSiteId}', background),
  postColourEvents: memberData.post<Empty>('/tintly/event/tracking', background),
  deleteCrmIdentity: crm.delete<Empty>('/identity', background),
  deleteCrmUser: crm.post<Empty>('/delete', background),
  deleteCrmAttributes: crm.post<Empty>('/attribute/delete', background),
  getSmartRecommendation: crm.get<{ ids?: string[] }>('/recommendation/{id}', background),
};
