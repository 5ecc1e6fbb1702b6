import { DateUtils } from '@/basics/date-utils';
import { formatDate } from '@/config/language/format-date';
import type { RewardVoucher } from '@/records/coupon';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import { withoutBasePrefix } from '@/rules/product/codes';
import { ProductUtils } from '@/rules/product/product-utils';

export type ProductStatus = 'none' | 'new' | 'hot' | 'outOfStock' | 'lowStock';

/** The app event for a product that the member has redeemed as often as allowed. */
export const ALREADY_REDEEMED = 'alreadyRedeemAction';

export const POINTS_FACET = 'ovraMemRedemptionPoints';

const DATE_PATTERN = 'YYYY-MM-DDTHH:mm:ss[Z]';

/** A product's price in points. */
export const pointsOf = (product?: ProductWsDTO) => product?.ovraMemberRedemptions?.[0]?.points;

export const isInsufficient = (product: ProductWsDTO, balance: number) => (pointsOf(product) ?? 0) > balance;

export function stockStatus(product?: ProductWsDTO): ProductStatus | undefined {
  if (ProductUtils.isOutOfStock(product)) return 'outOfStock';
  return ProductUtils.isLowOfStock(product) ? 'lowStock' : undefined;
}

/** `topTen` are the plain codes of the most redeemed products. */
export function statusOf(product: ProductWsDTO, topTen: string[] = []): ProductStatus {
  const isHot = topTen.includes(withoutBasePrefix(product.code?.toUpperCase()));
  const isNew = product.categories?.some(({ code }) => code === 'newIn');
  return stockStatus(product) ?? (isHot ? 'hot' : isNew ? 'new' : 'none');
}

/** Whether the member has redeemed the product as often as allowed. */
export function isQuotaUsed({ code, redemptionQuota }: ProductWsDTO, vouchers: RewardVoucher[] = []): boolean {
  if (!redemptionQuota || !code) return false;
  const had = vouchers.filter(({ memberRewardProduct }) =>
    memberRewardProduct?.code?.includes(withoutBasePrefix(code)),
  );
  return had.length >= redemptionQuota;
}

export const processRemoveRedeemOnceOnlyProduct = (products: ProductWsDTO[] = [], vouchers?: RewardVoucher[]) =>
  products.filter((product) => !isQuotaUsed(product, vouchers));

/** The search for products with a similar price: `rate` is 0.1 for a tenth more or less. */
export function similarQuery(points: number, rate: number): string {
  const [low, high] = [Math.trunc(points * (1 - rate)), Math.round(points * (1 + rate))];
  return `:${POINTS_FACET}:${POINTS_FACET}:[${low} TO ${high}]`;
}

export const queryOf = (reply?: ProductSearchResult) => reply?.currentQuery?.query?.value;

export const hasMorePages = (reply?: ProductSearchResult) =>
  (reply?.pagination?.totalPages ?? 0) - 1 > (reply?.pagination?.currentPage ?? 0);

export const shortDate = (date?: string) =>
  formatDate(DateUtils.convertDateStringToDate(date, DATE_PATTERN), 'DD/MM/YY');

/** The last day of a product's offer and the remaining days, while at least one is left. */
export function deadlineOf({ ovraVirtualProdRedeemEndDate: end }: ProductWsDTO, now: Date) {
  const date = DateUtils.convertDateStringToDate(end, DATE_PATTERN);
  const days = date && DateUtils.getDayLeft(now, date);
  return days !== undefined && days >= 1 ? { days, date: shortDate(end) } : undefined;
}
