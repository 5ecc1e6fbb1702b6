import { randomInt, randomUUID } from 'node:crypto';
import type { GiftOnSale, ReceivedGiftCard } from '@/records/wallet';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import type { Market } from '../../shop/markets';
import { inMarket } from '../../shop/markets';
import { serialNumber } from '../../state/holdings';
import { balanceOf, type Card, walletsOf } from '../../state/wallets';
import { active, cardRecord, cardsOf, ownCard, unknownCard } from './cards';
import { deduct, freeBalance, takeBack } from './deductions';
import { openPurchase } from './purchase-cart';
import { requirePassword } from './transaction-password';

/** The e-gifts on sale, each named after its value in Hong Kong dollars. */
export const giftsOnSale = (market: Market): GiftOnSale[] =>
  [50, 100, 250, 500].map((hkd) => ({ couponId: `GIFT${hkd}`, amount: inMarket(market, hkd) }));

export interface GiftNote {
  receiverEmail?: string;
  senderName?: string;
  message?: string;
}

/** Removes a card from its wallet and sends it. It gets a new check code: the giver knows the old one. */
export function give(call: Call, card: Card, { receiverEmail = '', senderName, message = '' }: GiftNote): void {
  if (!/^\S+@\S+$/.test(receiverEmail)) throw new Refusal('E180020', 'The gift has no receiver');
  if (freeBalance(call.shop, card) !== balanceOf(card)) throw new Refusal('E180022', 'The card is paying for a cart');
  card.owner = undefined;
  card.checkCode = String(randomInt(100_000, 1_000_000));
  card.gift = {
    email: receiverEmail.toLowerCase(),
    token: randomUUID(),
    senderName: senderName ?? signedIn(call).firstName,
    message,
  };
  const text = `${card.gift.senderName} sent you the gift card ${card.id}. Add it to your wallet with this password.`;
  call.shop.outbox.send({ channel: 'EMAIL', to: card.gift.email, text, code: card.checkCode });
}

/** Creates and sends a paid e-gift. */
export function issueGiftCard(call: Call, amount: number, note: GiftNote): void {
  const transactions = [{ type: 'ISSUE' as const, amount, at: call.shop.now().getTime() }];
  const card: Card = { id: `6280${serialNumber()}`, kind: 'gift', status: 'ACTIVE', transactions };
  walletsOf(call).cards.push(card);
  give(call, card, { ...note, receiverEmail: note.receiverEmail || signedIn(call).email });
}

/** A gift card that was not claimed yet. */
function waitingCard(call: Call, fits: (card: Card) => boolean): Card {
  signedIn(call);
  const card = walletsOf(call).cards.find((one) => one.kind === 'gift' && fits(one));
  if (!card) throw unknownCard();
  if (card.owner) throw new Refusal('E180011', 'This card was collected already');
  return active(card);
}

const byCheckCode = (call: Call, { cardId, checkCode }: { cardId?: string; checkCode?: string } = {}) =>
  waitingCard(call, (card) => card.id === cardId && card.checkCode === checkCode);

function byToken(call: Call): Card {
  const email = signedIn(call).email.toLowerCase();
  if (String(call.body.email).toLowerCase() !== email) throw unknownCard();
  return waitingCard(call, ({ gift }) => gift?.email === email && gift.token === call.body.token);
}

const receivedRecord = (call: Call, card: Card): ReceivedGiftCard => ({
  ...cardRecord(call, card),
  checkCode: card.checkCode,
  senderName: card.gift?.senderName,
  message: card.gift && call.text(card.gift.message),
});

function collect(call: Call, card: Card) {
  requirePassword(call);
  card.owner = signedIn(call).uid;
  return cardRecord(call, card);
}

const cardInPath = (call: Call) => ownCard(call, 'gift', call.path.cardId);

export const eGiftCardCalls = {
  validateEGiftCardByCheckCode: (call) => receivedRecord(call, byCheckCode(call, call.body)),
  validateEGiftCardByToken: (call) => receivedRecord(call, byToken(call)),
  validateEGiftCard: (call) => receivedRecord(call, byToken(call)),
  collectEGiftCard: (call) => collect(call, byCheckCode(call, call.body)),
  postRedeemimgEGiftCardAPI: (call) => collect(call, byCheckCode(call, call.body.requestBody)),
  getEGiftCardAPI: (call) => cardRecord(call, cardInPath(call)),
  deleteRemoveEGiftCardAPI(call) {
    const card = cardInPath(call);
    if (card.status === 'ACTIVE' && balanceOf(card) > 0) throw new Refusal('E180015', 'The card still holds money');
    return cardRecord(call, Object.assign(card, { owner: undefined, status: 'CANCEL' }));
  },

  gettingAvailableEGiftCards: (call) => ({
    EGiftCards: cardsOf(call, 'gift')
      .filter((card) => card.status === 'ACTIVE' && balanceOf(card) > 0)
      .map((card) => cardRecord(call, card)),
  }),
  postGiftCardDeduction: (call) => deduct(call, cardInPath(call), call.query.amount),
  postGiftCardDeductionReverse: (call) => takeBack(call, cardInPath(call)),

  addEGiftCardToCart(call) {
    const { couponId, message } = call.body;
    const gift = giftsOnSale(call.market).find((one) => one.couponId === couponId);
    if (!gift) throw unknownCard();
    return openPurchase(call, { kind: 'eGiftCard', amount: gift.amount, message });
  },
  sendEGiftCard(call) {
    give(call, active(ownCard(call, 'gift', call.body.cardId)), call.body);
    return {};
  },
} satisfies Calls;
