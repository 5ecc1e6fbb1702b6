/*
 * Pairs app-configuration calls with what is known of their outcome, so that one harness can try
 * them all. Each entry builds its action only when the harness hands it the callbacks and the
 * member's data. The wrappers hide that some calls take callbacks by position and others as named
 * properties.
 */
import { AppConfigActions as Config } from '@/store/app-config/actions';
import type { Sample, WithoutSample } from './sample';

/**
 * A call that is given no failure callback, such as getWhatsNewList, is not expected to report
 * one.
 */
export const configSamples: Sample[] = [
  [(d, f) => Config.getAppConfigList({}, d, f), { kept: (s) => s.app.appConfigList }],
  (onSuccess, onFailure) => Config.appInit({ onSuccess, onFailure }),
  (onSuccess, onFailure) => Config.getBuConfig({ onSuccess, onFailure }),
  (onSuccess) => Config.getAppMsgList({ onSuccess }),
  (onSuccess) => Config.getAppTranslation({ onSuccess }),
  (d, f) => Config.getStaticContentList(d, f),
  (d, f) => Config.getWelcomePageList({}, d, f),
  () => Config.getTessacardRegionList(),
  (d, f) => Config.getBuTermsAgreement(d, f),
  (d, f) => Config.postBuTermsAgreement(1, d, f),
  (d, f, { code }) => Config.getHybrisCmsPage({ fields: 'FULL', pageType: 'ProductPage', productCode: code }, d, f),
  (d, f) => Config.getFieldOption('TITLE', d, f),
  (d, f) => Config.getFieldOptionByParentValue({ fieldName: 'DISTRICT', parentValue: 'Kowloon' }, d, f),
  (d, f) =>
    Config.getPostOfficePostalCode({ city: 'Taipei City', district: 'Xinyi', addressLine1: '12 Songzhi Lane' }, d, f),
  (d, f) => Config.getMaintenanceInfo(d, f),
  [(d, f) => Config.getServerTime(d, f, false, 'tvyhk'), { kept: (s) => s.app.serverTime }],
  (d, f) => Config.getSubClubInfo({ type: 'OMNICHAT' }, d, f),
  (d) => Config.getWhatsNewList({}, d),
  (d) => Config.postCheckLongAbsence({}, d),
];

/**
 * This name ends in `Sample`, not `Samples`, so member.ts leaves it out of `lists`.
 */
export const withoutSample: WithoutSample = {
  passWaitingRoom: 'Outside a rush it asks nobody and always goes on; network/queue-it-gate.test.ts covers the rush.',
};
