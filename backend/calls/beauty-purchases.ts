import { Bare, type Call, type Calls } from '../call';
import { Refusal } from '../refusal';
import { hotLookList } from '../shop/hot-looks';
import { skincare } from '../skin/routine';
import { hasEveryResult } from '../skin/tagging';
import { hotLookHistory, keepColourEvents } from '../skin/tintly';
import { ordersOf } from './orders';

const DELIVERED = 5;

/** The base products of the member's latest order that has arrived. */
function bought(call: Call): string[] {
  const order = call.member && ordersOf(call).find(({ steps }) => steps === DELIVERED);
  return [...new Set(order?.cart.lines.map(({ variant }) => variant.product.code))];
}

const ratingKey = (call: Call, code: string) => `${call.member?.uid} ${code}`;

/** The data about a member's purchases, brands and looks for the beauty profile's cards. */
export const beautyPurchaseCalls = {
  glowscanBeautyProfilepageProductAPI(call) {
    const byBrand = new Map(hasEveryResult(call) ? skincare.map(({ brand, code }) => [brand.code, code]) : []);
    const brands = [...byBrand]
      .slice(0, 6)
      .map(([brand, code], at) => ({ brand, brand_rank: 6 - at, products: [{ base_product: code }] }));
    return new Bare({ brands });
  },
  postPurchaseHistory(call) {
    const products = bought(call).map((code) => ({
      base_product: code,
      review: call.shop.quickRatings.get(ratingKey(call, code)) ?? 0,
    }));
    return new Bare(products.length > 0 ? { categories: [{ category: 'skincare', products }] } : {});
  },
  postReviewFlipCardUpdate(call) {
    const { productCode, review } = call.body;
    if (!call.member) throw new Refusal('E1001', 'Only members rate products');
    if (![1, 2, 3, 4, 5].includes(review)) throw new Refusal('E1002', 'A rating has one to five stars');
    call.shop.quickRatings.set(ratingKey(call, productCode), review);
    return {};
  },
  hotLookListApi: (call) => ({ hotlookList: hotLookList(call) }),
  hotLookHistoryApi: (call) => hotLookHistory(call, hasEveryResult(call)),
  postColourEvents: keepColourEvents,
} satisfies Calls;
