import type { PointBalance, PointPayment, PointTransaction, TierProgress } from '@/records/points';
import { findCart } from '../../bag/find-cart';
import { maxPointPayment, paymentAccountOf, pointsFor, valueOfPoints } from '../../bag/payment';
import { totalsOf } from '../../bag/totals';
import type { Call, Calls, Shopper } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import type { Text } from '../../shop/languages';
import { inMarket, price } from '../../shop/markets';
import { dayIn, isoTime } from '../../shop/prices';
import { shownName, storesOf } from '../../shop/stores';
import type { Cart } from '../../state/carts';
import { day } from '../../state/holdings';
import { isLongCardHolder } from '../../state/members';
import type { Order } from '../../state/orders';
import { bookPoints, pointLotsOf, pointsOf } from '../../state/point-lots';
import { ordersOf } from '../orders';

/** How many times the points a linked card earns: what the partner bank's programme promises. */
export const timesByLinkedCard = { eshopper: 1, member: 4, elite: 6 };

/**
 * What a cart earns if it is paid now: one point for each Hong Kong dollar or its equivalent, for card holders only, and
 * only for products that they buy. `card` is the number of the payment card.
 */
export function promisedPoints(shopper: Shopper, cart: Cart, card?: string): number {
  const { group, number } = signedIn(shopper);
  if (!number || cart.usage === 'REDEMPTION' || cart.lines.length === 0) return 0;
  const isLinked = paymentAccountOf(shopper).cards.some((one) => one.isEnrolled && one.number === card);
  const times = isLinked && shopper.market.id === 'tvyhk' ? timesByLinkedCard[group] : 1;
  return times * Math.round(totalsOf(cart, shopper.market).total / shopper.market.rate);
}

/** What an order has earned or will earn. None of those with which a member began was paid with a new card. */
export function earnedPoints(call: Call, { cart, payment }: Order): number {
  if (payment) return payment.earned ?? promisedPoints(call, cart, payment.card);
  return isLongCardHolder(signedIn(call)) ? promisedPoints(call, cart) : 0;
}

/** Books what an online order earned and spent, or its reversal, and lists it in the member's history. */
export function bookOnlinePoints(
  shopper: Shopper,
  { paid, ...points }: { earned: number; spent: number; paid: number },
): void {
  if (points.earned === 0 && points.spent === 0) return;
  const now = shopper.shop.now();
  const spent = bookPoints(signedIn(shopper), now, points);
  paymentAccountOf(shopper).pointMovements.unshift({
    transactionDate: isoTime(now),
    storeName: 'Tolvary Online',
    supplier: 'Tolvary',
    paymentAmount: price(shopper.market, paid),
    earnPoint: points.earned,
    redeemPoint: spent,
  });
}

/** An order that is paid later earns its points once the money has come. */
export function bookEarnedPoints(shopper: Shopper, { cart, payment }: Order): void {
  if (!payment || payment.earned !== undefined) return;
  payment.earned = promisedPoints(shopper, cart, payment.card);
  bookOnlinePoints(shopper, { earned: payment.earned, spent: 0, paid: payment.amount });
}

/** The yearly spending for the elite tier, in Hong Kong dollars. */
const eliteThreshold = 5000;

function tierProgress(call: Call): TierProgress {
  const spent = movements(call).reduce((all, { paymentAmount }) => all + (paymentAmount?.value ?? 0), 0);
  const threshold = inMarket(call.market, eliteThreshold);
  const yearEnd = `${dayIn(call.market, call.shop.now()).slice(0, 4)}-12-31T12:00:00Z`;
  return {
    tierName: call.text(['Elite', '尊尚會員', 'Elite', 'Elite', 'Elite']),
    tierEndDate: yearEnd,
    qualPeriodEndDate: yearEnd,
    qualPeriodSpendingAmount: call.price(spent),
    tierThreshold: call.price(threshold),
    tierThresholdLeft: call.price(Math.max(0, threshold - spent)),
  };
}

function balance(call: Call): PointBalance {
  const member = signedIn(call);
  const worth = (points: number) => call.price(valueOfPoints(call.market, points));
  const entries = pointLotsOf(member, call.shop.now()).map(({ points, expires }) => ({
    pointsBalance: points,
    expirationDate: isoTime(expires),
    allowRedeemMoney: worth(points),
  }));
  const { points, number: cardNumber } = member;
  return {
    pointBalanceInformation: { overallPointsBalance: points, overallAllowRedeemMoney: worth(points), entries },
    ...(cardNumber && { vipProgrammeInformation: tierProgress(call), loyaltyInformation: { cardNumber } }),
  };
}

/**
 * The points earned with the orders that had arrived before the stand-in was started. Those of the others are among the
 * earlier purchases.
 */
function earlierMovements(call: Call): PointTransaction[] {
  const stores = storesOf(call.market.id).map((store) => shownName(store, call.language));
  if (!isLongCardHolder(signedIn(call))) return [];
  const finished = ordersOf(call).filter(({ steps, payment, reachedAt }) => steps === 5 && !payment && !reachedAt);
  return finished.map((order, at) => ({
    transactionDate: isoTime(order.placed),
    storeName: stores[at % stores.length],
    supplier: 'Tolvary',
    paymentAmount: call.price(totalsOf(order.cart, call.market).total),
    earnPoint: earnedPoints(call, order),
    redeemPoint: 0,
  }));
}

const movements = (call: Call) => [...paymentAccountOf(call).pointMovements, ...earlierMovements(call)];

const earlierPurchases: Text = [
  'Earlier purchases',
  '較早前的購物',
  'การซื้อก่อนหน้านี้',
  'Pembelian sebelumnya',
  'Các lần mua trước',
];

/** What the listed movements do not explain of the balance: earned before them, or spent at a till. */
function balancingMovement(call: Call, listed: PointTransaction[]): PointTransaction {
  const now = call.shop.now();
  const sum = listed.reduce((all, { earnPoint = 0, redeemPoint = 0 }) => all + earnPoint - redeemPoint, 0);
  const rest = pointsOf(signedIn(call), now) - sum;
  const [store] = storesOf(call.market.id);
  return {
    transactionDate: isoTime(now.getTime() - (rest > 0 ? 180 : 10) * day),
    storeName: rest > 0 || !store ? call.text(earlierPurchases) : shownName(store, call.language),
    supplier: 'Tolvary',
    paymentAmount: call.price(Math.max(0, rest) * call.market.rate),
    earnPoint: Math.max(0, rest),
    redeemPoint: Math.max(0, -rest),
  };
}

/** A member has the same points in every market. */
const movementsElsewhere = (call: Call): PointTransaction[] =>
  [...call.shop.paymentAccounts.values()]
    .filter((account) => account.owner === signedIn(call).uid && account !== paymentAccountOf(call))
    .flatMap(({ pointMovements }) => pointMovements);

/** The newest first. They add up to the balance. */
function history(call: Call): PointTransaction[] {
  const listed = [...movements(call), ...movementsElsewhere(call)];
  const balancing = balancingMovement(call, listed);
  return [...listed, ...(balancing.earnPoint || balancing.redeemPoint ? [balancing] : [])].sort((a, b) =>
    (b.transactionDate ?? '').localeCompare(a.transactionDate ?? ''),
  );
}

/** The points for an amount, if the member has them and the cart costs that much. */
function quote(call: Call, money: number): PointPayment {
  if (!signedIn(call).number) throw new Refusal('E170003', 'Only card holders pay with points');
  const pointsMoney = call.price(money);
  const most = call.price(maxPointPayment(call, totalsOf(findCart(call), call.market))).value;
  if (!(pointsMoney.value > 0 && pointsMoney.value <= most)) throw new Refusal('E170003', `Points pay up to ${most}`);
  return { points: pointsFor(call.market, pointsMoney.value), pointsMoney };
}

export const pointCalls = {
  usersUserIdMemberPointBalanceAPI: balance,
  getUsersUserIdMemberPointTransactionsApi: (call) => ({ entries: history(call) }),
  getPayWithPointsApi: (call) => quote(call, valueOfPoints(call.market, Number(call.query.points))),
  redeemMemberPointsApi(call) {
    const payment = quote(call, Number(call.body.pointsMoney));
    findCart(call).pointsMoney = payment.pointsMoney?.value;
    return payment;
  },
  usersUserIdCartsCartIdPaywithpointsAPI(call) {
    findCart(call).pointsMoney = undefined;
    return {};
  },
} satisfies Calls;
