import { findCart } from '../../bag/find-cart';
import { cartRecord } from '../../bag/record';
import { totalsOf } from '../../bag/totals';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import type { Cart } from '../../state/carts';
import type { Shop } from '../../state/shop';
import { balanceOf, type Card } from '../../state/wallets';
import { active } from './cards';

/** The balance without the amounts reserved by carts: a card is debited only when its order is paid. */
export function freeBalance(shop: Shop, card: Card, exceptOn?: Cart): number {
  const promised = shop.carts
    .filter((cart) => cart !== exceptOn)
    .flatMap(({ cardPayments }) => cardPayments.filter((payment) => payment.card === card));
  return Math.round((balanceOf(card) - promised.reduce((sum, { amount }) => sum + amount, 0)) * 100) / 100;
}

const othersOn = (cart: Cart, card: Card) => cart.cardPayments.filter((payment) => payment.card !== card);

const stillToPay = (call: Call, cart: Cart, card: Card) =>
  totalsOf({ ...cart, cardPayments: othersOn(cart, card) }, call.market).toPay;

/** The maximum that the card can pay of the cart in the path. */
export function maxDeduction(call: Call, card: Card): number {
  const cart = findCart(call);
  return Math.min(freeBalance(call.shop, card, cart), stillToPay(call, cart, card));
}

/** Sets the amount that a card pays of the cart in the path. */
export function deduct(call: Call, card: Card, wanted: unknown) {
  const cart = findCart(call);
  const amount = Number(wanted);
  active(card);
  if (amount > freeBalance(call.shop, card, cart)) throw new Refusal('E180013', 'The balance is too low');
  const isMoney = amount > 0 && call.price(amount).value === amount;
  if (!isMoney || cart.notes.purchase || amount > stillToPay(call, cart, card)) {
    throw new Refusal('E180014', 'The card cannot pay this amount of the cart');
  }
  cart.cardPayments = [...othersOn(cart, card), { card, amount }];
  return cartRecord(call, cart);
}

export function takeBack(call: Call, ...cards: Card[]) {
  const cart = findCart(call);
  cart.cardPayments = cart.cardPayments.filter(({ card }) => !cards.includes(card));
  return cartRecord(call, cart);
}
