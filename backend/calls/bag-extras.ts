import { findCart } from '../bag/find-cart';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { isoTime } from '../shop/prices';
import { productRecord } from '../shop/product-record';
import { samples } from '../shop/products';
import { setUnits } from '../state/carts';
import { addToCart } from './cart';
import { variantOf } from './product';

/** One list for each bag; moving back names the list, the other calls follow the cart. */
function savedList(call: Call, name?: string) {
  const kind = name ?? (findCart(call).usage === 'EXPRESS' ? 'WishlistForExpressCart' : 'WishlistForSelectiveCart');
  const key = `${signedIn(call).uid} ${call.market.id} ${kind}`;
  const list = call.shop.savedForLater.get(key) ?? [];
  call.shop.savedForLater.set(key, list);
  return list;
}

const keepNote = (name: string) => (call: Call) => {
  findCart(call).notes[name] = { ...call.query, ...call.body };
  return {};
};

export const bagExtraCalls: Calls = {
  getNextTimePurchaseListApi: (call) => ({
    orderEntries: savedList(call, call.path.cartMode).map(({ variant, quantity }) => ({
      quantity,
      product: productRecord(call, variant),
    })),
  }),
  moveCartEntriesToNextTimePurchaseApi(call) {
    const cart = findCart(call);
    const list = savedList(call);
    for (const code of call.query.productCodes?.split(',') ?? []) {
      const line = cart.lines.find(({ variant }) => variant === variantOf(code));
      if (!line) continue;
      const saved = list.find(({ variant }) => variant === line.variant);
      if (saved) saved.quantity += line.quantity;
      else list.push({ variant: line.variant, quantity: line.quantity });
      setUnits(cart, line.variant, 0);
    }
    return {};
  },
  moveNextTimePurchaseApi(call) {
    const cart = findCart(call);
    const list = savedList(call, call.query.name);
    for (const code of call.queries('productCodes')) {
      const at = list.findIndex(({ variant }) => variant === variantOf(code));
      const saved = list[at];
      if (saved && addToCart(call, cart, code, saved.quantity).statusCode !== 'noStock') list.splice(at, 1);
    }
    return {};
  },
  updateNextTimePurchaseApi(call) {
    const saved = savedList(call).find(({ variant }) => variant === variantOf(call.path.productCode));
    if (saved) saved.quantity = Number(call.query.qty) || saved.quantity;
    return {};
  },
  removeNextTimePurchaseApi(call) {
    const list = savedList(call);
    const at = list.findIndex(({ variant }) => variant === variantOf(call.path.productCode));
    if (at >= 0) list.splice(at, 1);
    return {};
  },

  getPromotionBannerList: () => ({ banners: [] }),
  getRedemptionProductListApi: () => ({ products: [] }),
  getFreeSampleList: (call) => ({ products: samples.map(({ variants }) => productRecord(call, variants[0])) }),
  postUpdateStockInCart: () => ({}),
  getCartDetailsWithStockReservedTime: (call) => ({
    stockReservedTime: isoTime(call.shop.now().getTime() + 15 * 60_000),
  }),
  setOrdererInfo: keepNote('orderer'),
  setInvoiceOptionsModeApi: keepNote('invoice'),
  createInvoiceOptionsApi: keepNote('invoice'),
  updateInvoiceOptionsApi: keepNote('invoice'),
  createGuestUserApi: keepNote('guest'),
};
