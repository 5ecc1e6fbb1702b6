import { aside, background, commerce, crm, json, middleware, recommendations, recommended, site } from './calls';

/** Start-up, configuration, texts and the device itself. */
export const configEndpoints = {
  getMaintenanceInfo: middleware.get('/maintenance/info'),
  getAppConfigList: middleware.get('/appConfig/list_v2'),
  getQueueItEnabled: middleware.get('/appConfig/list_v2?key=QUEUE_IT_ENABLED'),
  getBuConfigList: middleware.get('/buConfig/list'),
  getAppMsgList: middleware.get('/message/list', aside),
  getAppTranslation: middleware.get('/translation', aside),
  getStaticContent: middleware.get('/staticContent/all', aside),
  getWelcomePageList: middleware.get('/welcomePage/list'),
  getBuTermsAgreement: middleware.get('/terms', aside),
  postBuTermsAgreement: middleware.post('/terms', json),
  // Fails silently: the caller retries.
  getServerTime: middleware.get('/serverTime', { ...aside, isBackground: true }),
  appIconListAPI: middleware.get('/appIcon/list', aside),
  postGoodOpenRate: middleware.post('/goodOpenRate', background),
  getIPAddressApi: middleware.get('/ipAddress?region={{region}}'),
  getTessacardRegionList: middleware.get('/tessacard/region/list', aside),
  getwhatsNewPage: middleware.get('/whatsNew/list'),
  getSubClubInfo: middleware.get('/subClub/info/{type}'),
  postCheckLongAbsence: recommendations.post(`${recommended}/longAbsence`, json),
  getTrackOmgukApi: middleware.get(
    '/track/affiliate?action={action}&mid={mid}&pid={pid}&idKey={advertingIdKey}&id={advertingId}',
  ),
  getFirstTrackOmgukApi: middleware.get(
    '/track/affiliate/install?mid={mid}&pid={pid}&appid={appid}&idKey={advertingIdKey}&id={advertingId}&ex2={ex2}&deviceip={deviceip}&appversion={appversion}',
  ),

  getBaseSites: commerce.get('/basesites'),
  getBaseStores: commerce.get(`${site}/basestore`, aside),
  getLanguages: commerce.get(`${site}/languages`, aside),
  configParamAPI: commerce.get(`${site}/configurations`),

  // Trackers
  postTrackingEventsAPI: middleware.post('/tracking/events?region={baseSiteId}', background),
  postColourEvents: middleware.post('/tintly/event/tracking', background),
  deleteCrmIdentity: crm.delete('/identity', background),
  deleteCrmUser: crm.post('/delete', background),
  deleteCrmAttributes: crm.post('/attribute/delete', background),
  getSmartRecommendation: crm.get('/recommendation/{id}', background),
};
