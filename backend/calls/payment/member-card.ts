import { giveCard } from '../../accounts/store-cards';
import { findCart } from '../../bag/find-cart';
import { cartRecord } from '../../bag/record';
import type { Call, Calls } from '../../call';
import { buysCard, hasCard, paidCardOrder } from '../../orders/card-order';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { shelfPrice } from '../../shop/markets';
import type { Purchase } from '../../state/carts';
import { openPurchase } from '../wallet/purchase-cart';
import { findPlacedOrder } from './settle';

export const priceOfCard = (call: Call) => shelfPrice(call.market, 30);

function cardPurchase(call: Call): Purchase {
  if (hasCard(call)) throw new Refusal('E170030', 'The member has a card already');
  return { kind: 'memberCard', amount: priceOfCard(call) };
}

/** Can be repeated safely: the answer to the first request may have been lost. */
function transfer(call: Call) {
  const { cart, payment } = findPlacedOrder(call, call.path.orderCode);
  if (payment.state !== 'paid' || !buysCard(cart))
    throw new Refusal('E170007', 'No member card was paid by this order');
  const member = signedIn(call);
  if (!member.number) giveCard(member);
  return { orderCode: cart.code, memberNumber: member.memberNumber };
}

export const memberCardCalls = {
  getMemberCardPurchaseApi: (call) => ({
    price: call.price(priceOfCard(call)),
    isPurchasable: !hasCard(call),
    orderCode: paidCardOrder(call)?.cart.code,
  }),
  postMemberCardForPurchaseApi: (call) => openPurchase(call, cardPurchase(call)),
  postAddMemberCardPurchaseApi(call) {
    const cart = findCart(call);
    cart.notes.purchase = cardPurchase(call);
    return cartRecord(call, cart);
  },
  postMemberTransferApi: transfer,
} satisfies Calls;
