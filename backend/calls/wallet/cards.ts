/*
 * Finds a member's wallet cards, describes them for the app, and books refunds on them. Other code
 * reaches a card through ownCard, which looks only among the signed-in member's cards, and may
 * pass it on to `active` before using it. Balances are worked out from a card's transactions, so a
 * refund is simply one more transaction. The two calls at the end list the cards and their
 * history.
 */
import type { WalletCard, WalletTransaction } from '@/records/wallet';
import type { Call, Calls, Shopper } from '../../call';
import { banner } from '../../layouts/layout';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { inMarket } from '../../shop/markets';
import { isoTime } from '../../shop/prices';
import { rewardText } from '../../shop/reward-texts';
import { shownName, storesOf } from '../../shop/stores';
import { serialNumber } from '../../state/holdings';
import { balanceOf, type Card, walletsOf } from '../../state/wallets';

/** The limit of a prepaid card. */
export const balanceLimit = ({ market }: Pick<Call, 'market'>) => inMarket(market, 2500);

export const unknownCard = () => new Refusal('E180010', 'There is no such card');

/**
 * Without a kind, each card is compared with its own kind, so both kinds pass and only the owner
 * counts.
 */
export function cardsOf(call: Call, kind?: Card['kind']): Card[] {
  const { uid } = signedIn(call);
  return walletsOf(call).cards.filter((card) => card.owner === uid && card.kind === (kind ?? card.kind));
}

/** The member's gift card of this id, or their one prepaid card. */
export function ownCard(call: Call, kind: Card['kind'], id?: string): Card {
  // The id is ignored for a prepaid card. Another member's gift card gets the same refusal as one
  // that does not exist.
  const card = cardsOf(call, kind).find((one) => kind === 'prepaid' || one.id === id);
  if (!card) throw unknownCard();
  return card;
}

/**
 * Returns the card itself, so the check can be wrapped around a lookup.
 */
export function active(card: Card): Card {
  if (card.status !== 'ACTIVE') throw new Refusal('E180012', 'This card is blocked');
  return card;
}

export function cardRecord(call: Call, card: Card): WalletCard {
  const record = { cardId: card.id, cardStatus: card.status, balance: call.price(balanceOf(card)) };
  // Only prepaid cards carry a limit; gift cards get a picture instead.
  if (card.kind === 'prepaid') return { ...record, balanceLimit: call.price(balanceLimit(call)) };
  return { ...record, cardFace: call.origin + banner(call, 'glow', rewardText('giftCard'), ['', '', '', '', ''], 504) };
}

/** Returns what a card has paid of a cancelled order. A gift card that the member no longer has becomes a new one. */
export function refundToCard(call: Shopper, card: Card, amount: number, orderCode: string): void {
  const { uid: owner } = signedIn(call);
  let own = card;
  // The old card is left as it is, and the member receives a new gift card, whatever the kind of
  // the old one.
  if (card.owner !== owner) {
    own = { id: `6280${serialNumber()}`, kind: 'gift', status: 'ACTIVE', owner, transactions: [] };
    walletsOf(call).cards.push(own);
  }
  // Works for both cases, since `own` is the very object kept in the wallet. Adding at the end
  // keeps the transactions in the order that the running balances rely on.
  own.transactions.push({ type: 'REFUND', amount, at: call.shop.now().getTime(), orderCode });
}

/** Newest first, each with the balance after it. */
export function transactionRecords(call: Call, cards: Card[]): WalletTransaction[] {
  const [store] = storesOf(call.market.id);
  // Each balance counts the card's transactions up to and including that one: the third record
  // adds up the first three. The number in the id is that same place, so it holds as long as
  // transactions are only added at the end. A store is named just for payments without an order.
  const records = cards.flatMap((card) =>
    card.transactions.map(({ type, amount, at, orderCode }, place) => ({
      transactionId: `${card.id.slice(-8)}-${place + 1}`,
      cardId: card.id,
      transactionType: type,
      transactionDate: isoTime(at),
      amount: call.price(amount),
      balance: call.price(balanceOf({ ...card, transactions: card.transactions.slice(0, place + 1) })),
      storeName: type === 'PAYMENT' && !orderCode && store ? shownName(store, call.language) : undefined,
      orderCode: orderCode && `${call.market.country}${orderCode}`,
    })),
  );
  // Reversing first matters for equal times: the sort keeps their order, so the later of two
  // transactions still comes first.
  return records.reverse().sort((a, b) => b.transactionDate.localeCompare(a.transactionDate));
}

export const cardCalls = {
  getEWalletCardListAPI(call) {
    const [prepaid] = cardsOf(call, 'prepaid');
    return {
      EPrepayCard: prepaid && cardRecord(call, prepaid),
      EGiftCards: cardsOf(call, 'gift').map((card) => cardRecord(call, card)),
    };
  },
  getEWalletTransactionHistoryAPI(call) {
    const { cardId, page = '0', pageSize = '20' } = call.query;
    const cards = cardsOf(call).filter(({ id }) => !cardId || id === cardId);
    // An unknown card is refused, whereas a member without cards who names none gets an empty
    // history.
    if (cardId && cards.length === 0) throw unknownCard();
    const all = transactionRecords(call, cards);
    const [currentPage, size] = [Number(page), Number(pageSize)];
    // Pages count from 0: with 45 records and a size of 20 there are 3 pages, and page 2 holds the
    // last 5.
    return {
      results: all.slice(currentPage * size, (currentPage + 1) * size),
      pagination: { currentPage, totalPages: Math.ceil(all.length / size), totalResults: all.length },
    };
  },
} satisfies Calls;
