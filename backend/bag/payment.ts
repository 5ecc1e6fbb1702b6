// The payment data in a cart's record.

import type { BankDayPromotion, CartWsDTO } from '@/records/cart';
import type { Call, Shopper } from '../call';
import { signedIn } from '../owner';
import { type BankOffer, partnerProgram } from '../shop/bank-offers';
import type { Market } from '../shop/markets';
import { cardMode, findPaymentMode } from '../shop/payment-modes';
import type { Cart } from '../state/carts';
import { accountIn, type PaymentAccount, type SavedCard } from '../state/payments';
import { pointsOf } from '../state/point-lots';
import { appliedOffers, type Totals, totalsOf } from './totals';

export const paymentAccountOf = (call: Shopper): PaymentAccount =>
  accountIn(call.market, signedIn(call), call.shop.paymentAccounts);

export const findSavedCard = (call: Call, id: string | undefined): SavedCard | undefined =>
  id && call.member ? paymentAccountOf(call).cards.find((card) => card.id === id) : undefined;

const pointsPerDollar = 200;

/** The value of points in the market's money, rounded down so that a balance always covers it. */
export function valueOfPoints(market: Market, points: number): number {
  const factor = 10 ** market.decimals;
  return Math.floor((points / pointsPerDollar) * market.rate * factor + 1e-6) / factor;
}

export const pointsFor = (market: Market, money: number) =>
  Math.max(0, Math.ceil((money / market.rate) * pointsPerDollar - 1e-6));

/** The maximum amount that the member's points can pay of a cart. */
export const maxPointPayment = (call: Call, totals: Totals) =>
  Math.min(valueOfPoints(call.market, pointsOf(call.member, call.shop.now())), totals.toPay + totals.points);

/** The points that an order of this cart costs. */
export function pointCost(cart: Cart, market: Market): number {
  if (cart.usage !== 'REDEMPTION') return pointsFor(market, totalsOf(cart, market).points);
  const costs = totalsOf(cart, market).lines.map(({ line, total }) => {
    const { points } = line.variant.product.traits;
    return points ? points * line.quantity : pointsFor(market, total);
  });
  return costs.reduce((all, cost) => all + cost, 0);
}

/**
 * Whether an offer is valid with this payment method. The number of an unsaved card is not known before the gateway.
 */
export function earnsOffer(offer: BankOffer, mode: string | undefined, card?: Omit<SavedCard, 'id'>): boolean {
  if (mode !== cardMode) return false;
  if (offer.accountId) return card?.isEnrolled === true;
  return !offer.bin || !card || card.number.startsWith(offer.bin);
}

export function offerRecord(call: Call, { uid, accountId, bin, description }: BankOffer): BankDayPromotion {
  const isEnrolled = call.member !== undefined && paymentAccountOf(call).cards.some((card) => card.isEnrolled);
  return {
    uid,
    code: uid,
    description: call.text(description),
    accountId,
    subClubProgramName: accountId && partnerProgram,
    needEnrollment: accountId !== undefined && !isEnrolled,
    ableToEnroll: accountId !== undefined && Boolean(call.member?.number),
    supportedPaymentModesCode: [cardMode],
    supportedBanks: bin ? [{ supportedCards: [{ bankIdentificationNumber: bin }] }] : [],
  };
}

export function paymentFields(call: Call, cart: Cart, totals: Totals): Partial<CartWsDTO> {
  const mode = findPaymentMode(call.market, cart.paymentMode);
  const paymentMode = mode && { code: mode.code, name: mode.name };
  const card = findSavedCard(call, cart.savedCard);
  const fullFee = totals.charges.reduce((sum, one) => sum + one.fullFee, 0);
  return {
    originalDeliveryCost: call.price(fullFee),
    waivedDeliveryCost: call.price(fullFee - totals.delivery),
    paymentMode,
    selectedSubPaymentGateway: cart.subPaymentGateway,
    paymentInfo: card && { id: card.id, cardNumber: card.number, paymentMode },
    appliedBankDayPromotions: appliedOffers(cart, call.market).map((offer) => offerRecord(call, offer)),
    payWithPointsMoneyValue: call.price(totals.points),
    maxAllowedPayWithPointAmount: call.price(maxPointPayment(call, totals)),
  };
}
