import { switches, switchReading } from '@/config/business-unit/bu-switches';
import { buConfigList } from './bu-config';

/** Switches that are on nowhere, because the shop shows more without them. */
const off = [
  // They replace a working part by a fallback, or repair what only an older backend or phone does wrong.
  'isFaultCheckProfile',
  'isOOCAPIUrlV2',
  'isSearchBridgewellEnabled',
  'isAutoLoginFromJ6ToR7Enabled',
  // They hide something.
  'isShowMemberElitePrice',
  'isWishListHiddenInLists',
  'isEnableWebviewWhitelist',
  'isEnableWebviewSchemaWhitelist',
  // They change what is sent, and nothing that is seen.
  'isXCardNumberEncryptionEnable',
  'isXIdenticalEncryptionEnable',
  'isEnableNearStoreId',
  'isStoreSearchAddressCustomFormat',
  // No screen uses them yet.
  'isEnablePayMeBonus',
  'isShowBeautyProfileTintly',
  'enableUseFloatingNavigation',
  'isShowMapLayoutInCCE',
  'isShowPDPLiveStream',
  'isSetDefaultPaymentCard',
  'isOrderCancelEnable',
  'isEnableGetReceipt',
  'isSuggestSearch',
  'isEnableReviewRewardEligible',
];

test('every other switch is on in some market', () => {
  const markets = Object.entries(buConfigList()) as [string, Record<string, Record<string, unknown> | undefined>][];
  const isOn = (row: (typeof switches)[keyof typeof switches]) => {
    const { key, missing, market } = switchReading(row);
    const [section = '', name = ''] = key.split('.');
    return markets.some(([id, config]) => (market ?? id) === id && (config[section]?.[name] ?? missing));
  };
  const offEverywhere = Object.entries(switches).flatMap(([name, row]) => (isOn(row) ? [] : name));
  expect(offEverywhere.sort()).toEqual([...off].sort());
});
