import { isRefusedByBackend } from '@/basics/outcome';
import type { GrabCouponVoucher } from '@/records/coupon';
import { GrabCouponFilterBy, GrabCouponSortBy } from '@/rules/coupons/coupon-enums';
import { GrabCouponHelper } from '@/rules/coupons/grab-coupon-helper';
import { fetchGrabCoupons } from '../grab-coupon';

export const grabCouponTabs = {
  ALL: { title: 'grabCoupon_tab_all', source: 'LandingPage_All', query: { sortBy: GrabCouponSortBy.ALL } },
  LATEST: { title: 'grabCoupon_tab_latest', source: 'LandingPage_Latest', query: { sortBy: GrabCouponSortBy.LATEST } },
  JUST_FOR_YOU: {
    title: 'grabCoupon_list_label_just_for_you',
    source: 'LandingPage_JustForYou',
    query: { filterBy: GrabCouponFilterBy.SEGMENT },
  },
} as const;

export type GrabCouponTab = keyof typeof grabCouponTabs;

export const offeredTabs = (): GrabCouponTab[] =>
  GrabCouponHelper.isShowJustForYou() ? ['ALL', 'LATEST', 'JUST_FOR_YOU'] : ['ALL', 'LATEST'];

const stripTabs = () => offeredTabs().filter((tab) => tab !== 'LATEST');

/** The lists behind the tabs. An answer touches only its own list, and a failure leaves what was there. */
export class CouponLists {
  private readonly lists = new Map<GrabCouponTab, GrabCouponVoucher[]>();
  private readonly failed = new Set<GrabCouponTab>();
  private latest = 0;
  private readonly onChange: () => void;

  constructor(onChange: () => void) {
    this.onChange = onChange;
  }

  of(tab: GrabCouponTab): GrabCouponVoucher[] {
    return this.lists.get(tab) ?? [];
  }

  statusOf(tab: GrabCouponTab): 'ready' | 'failed' | 'loading' {
    if (this.lists.has(tab)) return 'ready';
    return this.failed.has(tab) ? 'failed' : 'loading';
  }

  /** Whether the lists for the strips above the tabs are still loading. */
  get lacksStrips(): boolean {
    return stripTabs().some((tab) => this.statusOf(tab) === 'loading');
  }

  /** Loads the list of the shown tab, then those that fill the strips above it. */
  async load(shown: GrabCouponTab): Promise<void> {
    this.cancel();
    const turn = this.latest;
    this.failed.clear();
    this.onChange();
    for (const tab of new Set([shown, ...stripTabs()])) {
      const coupons = await fetchGrabCoupons(grabCouponTabs[tab].query).catch((error) =>
        // A backend that refuses this list has no such coupons.
        tab === 'JUST_FOR_YOU' && !this.lists.has(tab) && isRefusedByBackend(error) ? [] : undefined,
      );
      if (turn !== this.latest) return;
      if (coupons) this.lists.set(tab, coupons);
      else this.failed.add(tab);
      this.onChange();
    }
  }

  /** Shows a grabbed coupon at once, even if the reload fails. */
  markGrabbed({ code }: GrabCouponVoucher): void {
    const marked = (coupon: GrabCouponVoucher) => (coupon.code === code ? { ...coupon, grabbed: true } : coupon);
    for (const [tab, coupons] of this.lists) this.lists.set(tab, coupons.map(marked));
    this.onChange();
  }

  /** Drops the pending answer, and requests no further list. */
  cancel(): void {
    this.latest += 1;
  }
}
