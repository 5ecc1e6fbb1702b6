import type { StaticContentEntry } from '@/records/app-config';
import { type AppStore, currentStore } from '@/store/current-store';

/** The middleware's static content; null before there is a store or a list. */
function entries(): StaticContentEntry[] | null {
  return currentStore.state()?.app?.staticContentList ?? null;
}

const findValue = (list: StaticContentEntry[], key: string) => list.find((entry) => entry.key === key)?.value;

/** Texts, links and pages of the middleware, for code that is not connected to the store. */
export const StaticContentLookup = {
  initStore(store: AppStore): void {
    if (!currentStore.get()) currentStore.keep(store);
  },

  /** The value under a key: `undefined` when the content has none, `false` when there is no content yet. */
  find(key = ''): string | undefined | false {
    const list = entries();
    return list?.length ? findValue(list, key) : false;
  },

  getPaymentTnc: () => StaticContentLookup.find('SCAN_N_GO_PAYMENT_TNC'),

  getFAQ(): string | undefined | null {
    const list = entries();
    return list && findValue(list, 'FAQ');
  },

  getMemberBenefit(): StaticContentEntry[] | null {
    return entries()?.filter((entry) => entry.category?.toLowerCase() === 'memberbenefit') ?? null;
  },

  getMCouponCount(): number | null {
    const state = currentStore.state();
    return state ? (state.mcoupon?.data?.mcouponList?.length ?? 0) : null;
  },

  // No screen uses these yet.
  getPurchaseCardInfo(): StaticContentEntry[] | null {
    const info = entries()?.filter((entry) => entry.category === 'CARD_PURCHASE_INFO');
    return info?.sort((one, other) => one.id - other.id) ?? null;
  },
};
