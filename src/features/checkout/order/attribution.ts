import { DateUtils } from '@/basics/date-utils';
import { fetchServerTime } from '@/config/server-clock';
import { AppConfigActions as Actions } from '@/store/app-config/actions';
import { type Attribution, type PartnerId, partnerTimeKeys } from '@/store/app-config/attribution';
import type { AppAction } from '@/store/create-actions';
import { dispatch, storeState } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';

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

interface Partner {
  id: PartnerId;
  forget(): AppAction;
  /** The storage key of its time limit. */
  minutes: keyof typeof StorageKey;
}

const partners: Partner[] = [
  { id: 'ecid', forget: () => Actions.setEcid(''), minutes: 'LINE_SHOPPING_EXPIRE_MINUTES' },
  { id: 'shopbackid', forget: () => Actions.setShopbackid(''), minutes: 'SHOPBACK_EXPIRE_MINUTES' },
  { id: 'sskey', forget: () => Actions.setSSKey(''), minutes: 'SSKEY_EXPIRE_MINUTES' },
];

/** Forgets through which partner's tracking link the shopper came. */
export async function clearAttribution(): Promise<void> {
  for (const { forget } of partners) dispatch(forget());
  for (const set of Object.values(campaignSetters)) dispatch(set(''));
  const times = [StorageKey.SAVED_SERVER_TIME, ...Object.values(partnerTimeKeys)];
  await Promise.all(times.map((key) => LocalStorage.saveItem(key, '')));
}

/** A claim by `ecid` needs the whole campaign beside it. */
const hasClaim = (app: Attribution, { id }: Partner) =>
  Boolean(app[id]) &&
  (id !== 'ecid' || Object.keys(campaignSetters).every((name) => Boolean(app[name as keyof Attribution])));

async function isInTime({ id, minutes }: Partner, now: string): Promise<boolean> {
  const [own, latest, limit] = await Promise.all(
    [partnerTimeKeys[id], StorageKey.SAVED_SERVER_TIME, minutes].map(LocalStorage.getItem),
  );
  // Earlier versions of the app stored one time for all partners.
  const since = own || latest;
  if (!since || !limit) return false;
  const end = DateUtils.convertISO8601ToTimestamp(since) + Number(limit) * 60_000;
  return DateUtils.checkTimeisBetween(now, since, end);
}

/** A partner only earns from an order for a limited time after its link was opened. In doubt it does not. */
export async function dropExpiredAttribution(): Promise<void> {
  const claims = partners.filter((partner) => hasClaim(storeState().app, partner));
  if (claims.length === 0) return;
  const now = await fetchServerTime().catch(() => undefined);
  const inTime = await Promise.all(claims.map((partner) => now !== undefined && isInTime(partner, now)));
  if (!inTime.includes(true)) return clearAttribution();
  for (const [index, { forget }] of claims.entries()) if (!inTime[index]) dispatch(forget());
}
