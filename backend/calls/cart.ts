import type { CartModification, CartValidationError } from '@/records/cart';
import { chosenPlan } from '../bag/chosen-plan';
import { cartsOf, findCart, findEditableCart } from '../bag/find-cart';
import { takesSamples } from '../bag/gifts';
import { cartRecord, quantityRecord } from '../bag/record';
import { availableTo } from '../bag/reservation';
import { chosenDelivery } from '../bag/totals';
import type { Call, Calls } from '../call';
import { hasCard } from '../orders/card-order';
import { ownerOf, signedIn } from '../owner';
import { notFound, Refusal } from '../refusal';
import { deliveryOptions } from '../shop/delivery';
import { runningSale } from '../shop/prices';
import { productRecord, subscriptionOf } from '../shop/product-record';
import type { Variant } from '../shop/products';
import type { Plan } from '../shop/subscription-plans';
import { addUnits, type Cart, createCart, findLine } from '../state/carts';
import { paymentChangeErrors } from './payment/modes';
import { variantOf } from './product';

/** Of a product, which may be in two lines: bought once, and by subscription. */
const unitsOf = (cart: Cart, variant: Variant) =>
  cart.lines.reduce((units, line) => units + (line.variant === variant ? line.quantity : 0), 0);

/** An order comes with one free sample. */
const isSecondSample = (cart: Cart, variant: Variant) =>
  variant.product.traits.isSample &&
  cart.lines.some((line) => line.variant !== variant && line.variant.product.traits.isSample);

/** Adds as much as is available, and reports the result. */
export function addToCart(
  call: Call,
  cart: Cart,
  code: string | undefined,
  units: number,
  plan?: Plan,
): CartModification {
  const variant = variantOf(code);
  if (!plan && subscriptionOf(call, variant) === 'only') return { statusCode: 'fail', quantity: 0, quantityAdded: 0 };
  // Gifts are chosen separately, in the bag that has earned them.
  if (variant.product.traits.isGift) return { statusCode: 'fail', quantity: 0, quantityAdded: 0, isGwp: true };
  if (variant.product.traits.isMemberCard && (hasCard(call) || unitsOf(cart, variant) + units > 1)) {
    throw new Refusal('E170030', 'An account has one card');
  }
  if (isSecondSample(cart, variant)) throw new Refusal('E111042', 'The bag holds a free sample already');
  const before = findLine(cart, variant, plan)?.quantity ?? 0;
  const limit = Math.max(0, call.shop.limitOf(variant) - (unitsOf(cart, variant) - before));
  const quantity = limit === 0 ? before : addUnits(cart, variant, units, limit, plan);
  const line = findLine(cart, variant, plan);
  return {
    statusCode: limit === 0 ? 'noStock' : before + units > limit ? 'maxOrderQuantityExceeded' : 'success',
    quantity,
    quantityAdded: quantity - before,
    entry: {
      entryNumber: line ? cart.lines.indexOf(line) : 0,
      quantity,
      product: productRecord(call, variant),
      isStockAvailable: limit > 0,
    },
  };
}

function lineOf(call: Call, cart: Cart) {
  const line = cart.lines[Number(call.path.entryNumber)];
  if (!line) throw notFound('Entry');
  return line;
}

/** The steps between a bag and its order. */
export function validationErrors(call: Call, cart: Cart): CartValidationError[] {
  const option = chosenDelivery(cart, call.market);
  const isExpress = cart.usage === 'EXPRESS' || call.body.validation === 'TO_EXPRESS';
  const usesHomeDelivery = !isExpress && (!option || (option.type === 'HOME' && option.zone !== 'sf'));
  const isPreOrder = ({ variant }: Cart['lines'][number]) => variant.product.traits.preOrder;
  if (cart.lines.some(isPreOrder) && cart.lines.some(({ plan }) => plan)) {
    return [{ msgCode: 'E191109', message: 'Pre-orders and subscriptions cannot share an order' }];
  }
  return cart.lines.flatMap((line, at) => {
    const { variant, quantity } = line;
    if (isExpress && isPreOrder(line)) {
      const entry = [{ key: 'entryNumber', value: String(at) }];
      return [{ msgCode: 'E110029', message: 'Pre-orders are not delivered by express', msgArgs: { entry } }];
    }
    if (variant.product.traits.supplier && !usesHomeDelivery) {
      const entry = [{ key: 'entryNumber', value: String(at) }];
      return [{ msgCode: 'E110028', message: 'Suppliers deliver to homes only', msgArgs: { entry } }];
    }
    const limit = availableTo(call, cart, variant);
    // Gifts come while they last: the order is sent without those that have run out.
    if (limit >= quantity || variant.product.traits.isGift) return [];
    const entry = [
      { key: 'entryNumber', value: String(at) },
      { key: 'availableAmount', value: String(limit) },
    ];
    const msgCode = limit === 0 ? 'E110001' : 'E110023';
    return [{ msgCode, message: limit === 0 ? 'Out of stock' : 'Insufficient stock', msgArgs: { entry } }];
  });
}

/** A guest's cart goes into the member's, unit by unit, when they sign in. */
function mergeCarts(call: Call, from: Cart, into: Cart): Cart {
  for (const { variant, quantity, plan } of from.lines) {
    if (!isSecondSample(into, variant))
      addUnits(into, variant, quantity, Math.max(call.shop.limitOf(variant), 1), plan);
  }
  into.coupons = [...new Set([...into.coupons, ...from.coupons])];
  call.shop.carts = call.shop.carts.filter((cart) => cart !== from);
  return into;
}

function openCart(call: Call): Cart {
  const { oldCartId, toMergeCartGuid } = call.query;
  const owner = ownerOf(call);
  // A guest's cart is only found by its guid: its code could be guessed.
  const old = call.shop.carts.find(({ guid, code, owner: of }) =>
    of === 'anonymous' ? guid === oldCartId : of === owner && (guid === oldCartId || code === oldCartId),
  );
  if (oldCartId && !old) throw notFound('Cart');
  const mine = cartsOf(call);
  const into =
    mine.find(({ guid }) => guid === toMergeCartGuid) ?? (old && mine.find(({ usage }) => usage === 'STANDARD'));
  if (old && into && old !== into) return mergeCarts(call, old, into);
  const adopted = owner !== 'anonymous' && old;
  const cart = adopted ? Object.assign(adopted, { owner }) : createCart(owner, call.market.id);
  if (!adopted) call.shop.carts.push(cart);
  if (owner !== 'anonymous') cart.ownerGroup = call.member?.group;
  cart.flashSale = runningSale(call.shop);
  // By default a member's bag is for home delivery.
  if (owner !== 'anonymous') cart.deliveryMode ??= deliveryOptions(call.market)[0]?.code;
  return cart;
}

export const cartCalls = {
  // A cart for a single purchase is not a bag.
  getAllCartsApi: (call) => ({
    carts: cartsOf(call)
      .filter(({ notes }) => !notes.purchase)
      .map((cart) => cartRecord(call, cart)),
  }),
  createCartApi: (call) => cartRecord(call, openCart(call)),
  getACartApi(call) {
    const cart = findCart(call);
    return call.query.fields === 'ENTRYQTY' ? quantityRecord(cart) : cartRecord(call, cart);
  },
  deleteCartApi(call) {
    const cart = findCart(call);
    call.shop.carts = call.shop.carts.filter((one) => one !== cart);
    return {};
  },
  setCartUsageForACart(call) {
    const { usage } = call.query;
    if (usage !== 'EXPRESS' && usage !== 'STANDARD') throw new Refusal('E110050', `Unknown usage: ${usage}`);
    const cart = findCart(call);
    // An express bag has no delivery until its store is chosen.
    if (usage === 'EXPRESS' && !cart.deliveryMode?.includes('Express')) cart.deliveryMode = undefined;
    cart.usage = usage;
    return {};
  },
  getCartCountApi: (call) => ({ count: quantityRecord(findCart(call)).totalUnitCount }),
  validateCart(call) {
    const cart = findCart(call);
    const errors = [...validationErrors(call, cart), ...paymentChangeErrors(call, cart)];
    if (errors.length > 0) return Response.json({ errors }, { status: 400 });
    return {};
  },
  updateClpeApi: () => ({}),

  cartsEntriesApi(call) {
    const { code = call.body.product?.code, qty = call.body.quantity ?? 1 } = call.query;
    const cart = findEditableCart(call);
    if (variantOf(code).product.traits.isSample && !takesSamples(cart)) {
      throw new Refusal('E111043', 'Samples travel with a purchase');
    }
    const plan = chosenPlan(call, variantOf(code));
    const modification = addToCart(call, cart, code, Math.max(1, Number(qty) || 1), plan);
    const line = findLine(cart, variantOf(code), plan);
    if (line && call.query.videoId) line.videoId = call.query.videoId;
    return modification;
  },
  addProductToCartApi: (call) => addToCart(call, findEditableCart(call), call.body.code, Number(call.body.qty) || 1),
  getCartEntryDetailsApi(call) {
    const entry = cartRecord(call, findCart(call)).entries?.[Number(call.path.entryNumber)];
    if (!entry) throw notFound('Entry');
    return entry;
  },
  updateEntryDetailApi(call) {
    const cart = findEditableCart(call);
    const line = lineOf(call, cart);
    const limit = call.shop.limitOf(line.variant) - (unitsOf(cart, line.variant) - line.quantity);
    const wanted = call.query.qty === undefined ? line.quantity : Number(call.query.qty);
    if (!Number.isInteger(wanted) || wanted < 0) throw new Refusal('E110050', `No quantity: ${call.query.qty}`);
    const quantity = Math.min(wanted, limit);
    line.quantity = quantity;
    if (quantity <= 0) cart.lines = cart.lines.filter((one) => one !== line);
    return {
      statusCode: quantity < wanted ? (limit === 0 ? 'noStock' : 'maxOrderQuantityExceeded') : 'success',
      quantity,
    };
  },
  deleteCartEntryAPi(call) {
    const cart = findEditableCart(call);
    const line = lineOf(call, cart);
    cart.lines = cart.lines.filter((one) => one !== line);
    return {};
  },
  updateProductsQuantityApi(call) {
    const cart = findEditableCart(call);
    const entries: { product?: { code?: string }; quantity?: number }[] = call.body.orderEntries ?? [];
    return {
      cartModifications: entries.map(({ product, quantity }) => addToCart(call, cart, product?.code, quantity ?? 1)),
    };
  },
  batchAddCartEntriesFromCart(call) {
    const into = findEditableCart(call);
    const from = findCart(call, call.query.fromCartId);
    if (from === into) throw new Refusal('E110050', 'A cart cannot be added to itself');
    const lines = from.lines.filter(({ variant }) => !isSecondSample(into, variant));
    const add = ({ variant, quantity, plan }: Cart['lines'][number]): CartModification =>
      call.query.skipCheckStock === 'true'
        ? { statusCode: 'success', quantity: addUnits(into, variant, quantity, Number.POSITIVE_INFINITY, plan) }
        : addToCart(call, into, variant.code, quantity, plan);
    return { cartModifications: lines.map(add) };
  },
  validateEntriesCanMove: (call) => ({
    cartModifications: (cartRecord(call, findCart(call)).entries ?? []).map((entry) => ({
      statusCode: entry.supportExpressDelivery ? 'success' : 'fail',
      quantity: entry.quantity,
      isGwp: entry.isGwp,
      entry,
    })),
  }),
  moveEntries(call) {
    signedIn(call);
    const from = findCart(call);
    const express = cartsOf(call).find(({ usage }) => usage === 'EXPRESS');
    if (!express) throw notFound('Express cart');
    findEditableCart(call, express.code);
    const chosen: (number | string)[] = call.body.entryNumbers ?? [];
    const lines = from.lines.filter((_, at) => chosen.map(String).includes(String(at)));
    if (lines.length < chosen.length) throw notFound('Entry');
    if (lines.some(({ variant }) => call.shop.limitOf(variant) === 0)) throw new Refusal('E110001', 'Out of stock');
    if (lines.some(({ variant }) => variant.product.traits.supplier)) {
      throw new Refusal('E110028', 'Suppliers do not deliver by express');
    }
    if (lines.some(({ plan, variant }) => plan || variant.product.traits.preOrder)) {
      throw new Refusal('E110050', 'Subscriptions and pre-orders are not delivered by express');
    }
    const cartModifications = lines.map(({ variant, quantity }) => addToCart(call, express, variant.code, quantity));
    if (call.body.isRemoveEntries) from.lines = from.lines.filter((line) => !lines.includes(line));
    return { cartModifications };
  },
} satisfies Calls;
