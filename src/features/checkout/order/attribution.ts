import { DateUtils } from '@/basics/date-utils';
import { AppConfigActions as Actions } from '@/store/app-config/actions';
import type { Attribution } from '@/store/app-config/attribution';
import { dispatch, storeState } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { askServerTime } from '../page/stock-reservation';

const campaignSetters = {
  utmSource: Actions.setUTMSource,
  utmMedium: Actions.setUTMMedium,
  utmCampaign: Actions.setUTMCampaign,
  utmTerm: Actions.setUTMTerm,
  utmContent: Actions.setUTMContent,
  utmGclid: Actions.setUTMGclid,
  utmAclid: Actions.setUTMAclid,
  utmCp1: Actions.setUTMCp1,
  utmAnid: Actions.setUTMAnid,
};

/** Forgets through which partner's tracking link the shopper came. */
export async function clearAttribution(): Promise<void> {
  const setters = [Actions.setSSKey, Actions.setEcid, Actions.setShopbackid, ...Object.values(campaignSetters)];
  for (const set of setters) dispatch(set(''));
  await LocalStorage.saveItem(StorageKey.SAVED_SERVER_TIME, '');
}

/** The storage key of the partner's time limit; undefined when no partner has a claim. */
function windowKeyOf(app: Attribution) {
  const hasCampaign = Object.keys(campaignSetters).every((name) => app[name as keyof Attribution]);
  if (app.ecid && hasCampaign) return StorageKey.LINE_SHOPPING_EXPIRE_MINUTES;
  if (app.shopbackid) return StorageKey.SHOPBACK_EXPIRE_MINUTES;
  return app.sskey ? StorageKey.SSKEY_EXPIRE_MINUTES : undefined;
}

/** A partner only earns from an order for a limited time after its link was opened. In doubt it does not. */
export async function dropExpiredAttribution(): Promise<void> {
  const key = windowKeyOf(storeState().app);
  if (!key) return;
  const [now, since, minutes] = await Promise.all([
    askServerTime(),
    LocalStorage.getItem(StorageKey.SAVED_SERVER_TIME),
    LocalStorage.getItem(key),
  ]);
  const end = DateUtils.convertISO8601ToTimestamp(since) + Number(minutes) * 60_000;
  if (!now || !since || !minutes || !DateUtils.checkTimeisBetween(now, since, end)) await clearAttribution();
}
