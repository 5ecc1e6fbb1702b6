import type { GwpPrintMessage } from '@/records/cart';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import { inMarket, markets } from '../shop/markets';
import { productRecord } from '../shop/product-record';
import { gifts, productGifts } from '../shop/products';
import { type Cart, type Line, setUnits } from '../state/carts';
import { totalsOf } from './totals';

/** A bag of this value, in Hong Kong dollars, earns one gift. */
const giftFrom = 600;
const promoNumber = '70001';

const isChosenGift = ({ variant }: Line) => gifts.includes(variant.product);

/** Gifts and samples travel with what was bought. Vouchers, which are e-mailed, bring none. */
export const takesSamples = ({ lines }: Cart): boolean =>
  lines.some(({ variant: { product } }) => {
    const { isSample, isGift, isVirtual } = product.traits;
    return !isSample && !isGift && !isVirtual;
  });

function earnsGift(cart: Cart): boolean {
  const market = markets[cart.market];
  const hasGifts = ['STANDARD', 'EXPRESS'].includes(cart.usage) && takesSamples(cart);
  return hasGifts && totalsOf(cart, market).subTotal >= inMarket(market, giftFrom);
}

function settleProductGifts(cart: Cart): void {
  const market = markets[cart.market];
  const earning = totalsOf(cart, market).lines.filter(({ line }) => line.variant.product.traits.hasGifts);
  const spent = earning.reduce((sum, { total }) => sum + total, 0);
  for (const { gift, from, units } of productGifts) {
    setUnits(cart, gift.variants[0], spent > 0 && spent >= inMarket(market, from) ? units : 0);
  }
}

/** Adds the gifts that come with a bag's products, and removes every gift and sample that it no longer earns. */
export function withEarnedGifts(cart: Cart): Cart {
  settleProductGifts(cart);
  if (!takesSamples(cart)) cart.lines = cart.lines.filter(({ variant }) => !variant.product.traits.isSample);
  if (cart.lines.some(isChosenGift) && !earnsGift(cart)) cart.lines = cart.lines.filter((line) => !isChosenGift(line));
  return cart;
}

export const giftChoices = (call: Call, cart: Cart): GwpPrintMessage[] =>
  (earnsGift(cart) ? gifts : []).map(({ variants: [variant] }) => ({
    promoNumber,
    gwpMessageEntity: {
      product: productRecord(call, variant),
      haveStock: call.shop.stockOf(variant) > 0,
      selected: cart.lines.some((line) => line.variant === variant),
      quantity: 1,
    },
  }));

/** A new choice replaces the old one; a quantity of 0 drops it. */
export function chooseGift(call: Call, cart: Cart): void {
  const variant = gifts.find(({ variants }) => variants[0].code === call.path.code)?.variants[0];
  const quantity = Number(call.query.qty);
  if (!variant || call.path.promoNumber !== promoNumber || (quantity !== 0 && (quantity !== 1 || !earnsGift(cart)))) {
    throw new Refusal('E111042', 'The bag has not earned this gift');
  }
  if (quantity > call.shop.stockOf(variant)) throw new Refusal('E110001', 'The gift has run out');
  if (quantity > 0) cart.lines = cart.lines.filter((line) => !isChosenGift(line));
  setUnits(cart, variant, quantity);
}
