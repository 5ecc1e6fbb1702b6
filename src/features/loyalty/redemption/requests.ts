import { Dialogs } from '@/alerts/dialogs';
import { firstReason, messageOf } from '@/basics/outcome';
import type { Advertisement } from '@/records/advertisement';
import type { RewardVoucher } from '@/records/coupon';
import type { ProductSearchResult } from '@/records/product';
import { AdvertisementActions } from '@/store/advertisement/actions';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { productSearch } from '@/store/search/product-search';

/** One page of products for points. The pages have their own loading state, so there is no overlay. */
export function searchRewards(query: string, page = 0, pageSize = 10): Promise<ProductSearchResult> {
  return ask((onSuccess, onFailure) =>
    productSearch({ query, page, pageSize, isForRewards: true, onSuccess, onFailure }),
  );
}

/** The rewards that the member has redeemed, used or not. */
export async function loadRewards(): Promise<RewardVoucher[]> {
  const record = await ask((done, failed) => ECouponVoucherActions.postUsersRewardsCoupon({}, done, failed));
  return record.vouchers ?? [];
}

export const loadTopTen = () =>
  ask((done, failed) => CartActions.getTop10OrderedMemberRedemptionProducts({}, done, failed));

export async function loadAdvertisements(): Promise<Advertisement[]> {
  const reply = await ask<{ data?: Advertisement[] }>((done, failed) =>
    AdvertisementActions.getAdvertisementList({ type: 'REDEMPTION_AD' }, done, failed),
  );
  return reply?.data ?? [];
}

/** The backend's reason for a refusal; empty without one, or without an answer. */
export function refusalOf(failure: unknown): string {
  const first = firstReason(failure);
  return first?.msgCode || first?.message || '';
}

/** Shows the backend's reason, or what is known without an answer. */
export const showRefusal = (failure: unknown): void => Dialogs.showApiError(refusalOf(failure) || messageOf(failure));
