import { findCart } from '../bag/find-cart';
import { cartRecord } from '../bag/record';
import { updateReservation } from '../bag/reservation';
import type { Call, Calls } from '../call';
import { bankOffersOf } from '../shop/bank-offers';
import { productRecord } from '../shop/product-record';
import { products, samples } from '../shop/products';

const keepNote = (name: string) => (call: Call) => {
  findCart(call).notes[name] = { ...call.query, ...call.body };
  return {};
};

export const bagExtraCalls = {
  getPromotionBannerList: ({ market, text }) => ({
    banners: bankOffersOf(market).map(({ uid, description }) => ({ code: uid, description: text(description) })),
  }),
  getRedemptionProductListApi: (call) => ({
    products: (findCart(call).lines.length > 0 ? products : [])
      .filter(({ markdown, variants }) => markdown >= 0.3 && call.shop.limitOf(variants[0]) > 0)
      .slice(0, 5)
      .map((product) => productRecord(call, product.variants[0])),
  }),
  getFreeSampleList: (call) => ({ products: samples.map(({ variants }) => productRecord(call, variants[0])) }),
  postUpdateStockInCart(call) {
    const { action } = { ...call.query, ...call.body };
    updateReservation(call, findCart(call), action);
    return {};
  },
  getCartDetailsWithStockReservedTime: (call) => cartRecord(call, findCart(call)),
  setOrdererInfo: keepNote('orderer'),
  createGuestUserApi: keepNote('guest'),
} satisfies Calls;
