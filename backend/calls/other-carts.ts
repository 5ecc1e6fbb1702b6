import { cartsOf, findCart, findEditableCart } from '../bag/find-cart';
import { chooseGift } from '../bag/gifts';
import { cartRecord } from '../bag/record';
import type { Call, Calls } from '../call';
import { signedIn } from '../owner';
import { notFound } from '../refusal';
import { type Cart, createCart, setUnits } from '../state/carts';
import { addToCart } from './cart';
import { variantOf } from './product';
import { checkRedemption, mostRedeemed } from './rewards/redemption-centre';

/** The member's cart of this kind, created when there is none. */
function ownCart(call: Call, usage: Cart['usage']): Cart {
  const existing = cartsOf(call).find((cart) => cart.usage === usage);
  if (existing) return existing;
  const cart = createCart(signedIn(call).uid, call.market.id, usage);
  call.shop.carts.push(cart);
  return cart;
}

const carts = (call: Call, usage: Cart['usage']) => ({
  carts: cartsOf(call)
    .filter((cart) => cart.usage === usage)
    .map((cart) => cartRecord(call, cart)),
});

const savedCart = (call: Call, cart = findCart(call)) => ({ savedCartData: cartRecord(call, cart) });

/** Changes the line in the body; a new one is added. */
function changeEntry(call: Call) {
  const { entryNumber, product, quantity = 1 } = call.body.OrderEntryWsDTO ?? {};
  const cart = findEditableCart(call);
  const variant = cart.lines[entryNumber]?.variant ?? variantOf(product?.code);
  setUnits(cart, variant, Math.min(quantity, call.shop.limitOf(variant)));
  return cartRecord(call, cart).entries?.find((entry) => entry.product?.code === variant.code) ?? {};
}

interface Prescription {
  code: string;
  type: string;
  /** In base64. */
  data: string;
}
const prescriptionsOf = (cart: Cart) => (cart.notes.prescriptions ?? []) as Prescription[];

/** Carts for other purposes than shopping: redemptions, subscriptions, prescriptions and saved carts. */
export const otherCartCalls = {
  createRedemptionCentreCart(call) {
    ownCart(call, 'REDEMPTION');
    return carts(call, 'REDEMPTION');
  },
  addRedemptionProduct(call) {
    const cart = findCart(call);
    if (cart.usage !== 'REDEMPTION') throw notFound('Cart');
    checkRedemption(call, variantOf(call.path.productCode), 1);
    return addToCart(call, cart, call.path.productCode, 1);
  },
  getTop10OrderedMemberRedemptionProducts: () => ({ results: mostRedeemed() }),

  createSubscriptionCartApi: (call) => cartRecord(call, ownCart(call, 'SUBSCRIPTION_MASTER')),
  getSubscriptionCartApi: (call) => carts(call, 'SUBSCRIPTION_MASTER'),

  getPrescription: (call) => ({ prescription: prescriptionsOf(findCart(call)) }),
  async postPrescription(call) {
    const cart = findCart(call);
    const files = [call.body.file ?? []].flat() as File[];
    const uploaded = await Promise.all(
      files.map(async (file) => ({
        code: crypto.randomUUID(),
        type: file.type,
        data: Buffer.from(await new Response(file).arrayBuffer()).toString('base64'),
      })),
    );
    cart.notes.prescriptions = [...prescriptionsOf(cart), ...uploaded];
    return { prescription: prescriptionsOf(cart) };
  },
  deletePrescription(call) {
    const cart = findCart(call);
    const left = prescriptionsOf(cart).filter(({ code }) => code !== call.path.prescription_code);
    if (left.length === prescriptionsOf(cart).length) throw notFound('Prescription');
    cart.notes.prescriptions = left;
    return {};
  },

  updateEntryDetailByDTOApi: changeEntry,
  setEntryDetailByDTOApi: changeEntry,
  addProductToCartByDTOApi(call) {
    const { product, quantity } = call.body.OrderEntryWsDTO ?? {};
    return addToCart(call, findEditableCart(call), product?.code, quantity ?? 1);
  },
  postGWPSampleApi(call) {
    chooseGift(call, findEditableCart(call));
    return {};
  },
  saveExternalMemberNumber(call) {
    findCart(call).notes.externalMember = call.path.externalMemberNumber;
    return {};
  },
  deleteExternalMemberNumber(call) {
    delete findCart(call).notes.externalMember;
    return {};
  },

  saveCartAPi(call) {
    const cart = findCart(call);
    cart.notes.saved = { name: call.body.saveCartName, description: call.body.saveCartDescription };
    return savedCart(call, cart);
  },
  getSavedcartAPi: (call) => savedCart(call),
  restoresavedcartApi(call) {
    const cart = findCart(call);
    delete cart.notes.saved;
    return savedCart(call, cart);
  },
  cloneSavedCartApi(call) {
    const { lines, coupons, owner, market } = findCart(call);
    const { name, description } = call.body;
    const copy = Object.assign(createCart(owner, market, 'SAVED'), {
      lines: lines.map((line) => ({ ...line })),
      coupons: [...coupons],
      notes: { saved: { name, description } },
    });
    call.shop.carts.push(copy);
    return savedCart(call, copy);
  },
  flagForDeletionAPi(call) {
    const cart = findCart(call);
    call.shop.carts = call.shop.carts.filter((one) => one !== cart);
    return savedCart(call, cart);
  },
} satisfies Calls;
