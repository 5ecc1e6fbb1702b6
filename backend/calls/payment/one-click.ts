// The wallet kit's payloads are JSON texts here: `{cardId, cardNumber}` to bind a card, `{cardId, otp}` to verify it,
// `{cardId}` to charge or remove it, `{otp}` to confirm a charge. Answers contain the card and the kit's next step.

import { randomUUID } from 'node:crypto';
import type { OneClickCharge } from '@/records/payment';
import { paymentAccountOf } from '../../bag/payment';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { notFound, Refusal } from '../../refusal';
import { cardTypeOf, maskCard } from '../../shop/cards';
import { inMarket } from '../../shop/markets';
import { oneClickMode } from '../../shop/payment-modes';
import { moveToFront, type OneClickCard } from '../../state/payments';
import { checkProof } from '../wallet/transaction-password';
import { checkBankCode, sendBankCode } from './bank-codes';
import { findPlacedOrder, type PlacedOrder, settlePayment } from './settle';

/** In Hong Kong dollars. */
const needsCodeFrom = 750;

function accountOf(call: Call) {
  if (call.market.id !== 'tvytw') throw new Refusal('E170001', 'This market has no one-click pay');
  return paymentAccountOf(call);
}

function fromKit(call: Call): { cardId?: string; cardNumber?: string; otp?: string } {
  if (!accountOf(call).isKitStarted) throw new Refusal('E170009', 'The kit was not initialised');
  try {
    return { ...JSON.parse(call.body.payload) };
  } catch {
    throw new Refusal('E170009', 'The payload cannot be read');
  }
}

const toKit = (fields: object) => ({ payload: JSON.stringify(fields) });

function findCard(call: Call, token: string | undefined, ...stages: OneClickCard['stage'][]): OneClickCard {
  const card = accountOf(call).oneClickCards.find((one) => one.token === token && stages.includes(one.stage));
  if (!card) throw notFound('Card');
  return card;
}

function askForCode(call: Call, cardId: string) {
  sendBankCode(call, cardId);
  return toKit({ cardId, next: 'otp' });
}

function bindCard(call: Call) {
  const { cardId = randomUUID(), cardNumber = '' } = fromKit(call);
  if (!/^\d{16}$/.test(cardNumber)) throw new Refusal('E170002', 'This is no card number');
  const [account, number] = [accountOf(call), maskCard(cardNumber)];
  // An attempt that was abandoned at its code is replaced by the next.
  const kept = account.oneClickCards.filter(({ stage }) => stage !== 'bound');
  if (kept.some((card) => card.number === number || card.token === cardId)) {
    throw new Refusal('E170002', 'This card is bound already');
  }
  account.oneClickCards = [...kept, { token: cardId, number, stage: 'bound' }];
  return askForCode(call, cardId);
}

function orderToCharge(call: Call): PlacedOrder {
  const order = findPlacedOrder(call, call.body.merchantTradeNo);
  if (order.cart.paymentMode !== oneClickMode) throw new Refusal('E170001', 'The order is paid otherwise');
  return order;
}

function chargeRecord(call: Call, { cart, payment }: PlacedOrder): OneClickCharge {
  const numbers = { orderNo: cart.code, orderNoWithBUCode: call.market.country + cart.code };
  if (payment.state === 'failed') return { statusCode: '402', ...numbers };
  if (payment.state === 'pending') return { statusCode: '200', ...numbers, ...toKit({ next: 'otp' }) };
  const approval = { amount: payment.amount, transactionId: payment.id, approvalCode: cart.code.slice(-6) };
  return { statusCode: '200', ...numbers, ...approval };
}

function charge(call: Call) {
  const card = findCard(call, fromKit(call).cardId ?? call.body.cardId, 'listed');
  if ((call.body.cardId ?? card.token) !== card.token) throw new Refusal('E170002', 'The kit names another card');
  if (call.body.password !== undefined) checkProof(call);
  const order = orderToCharge(call);
  if (order.payment.state === 'pending') {
    order.payment.card = card.number;
    if (order.payment.amount >= inMarket(call.market, needsCodeFrom)) sendBankCode(call, order.payment.id);
    else settlePayment(call, order);
  }
  return chargeRecord(call, order);
}

function bindAfterPayment(call: Call) {
  const { oneClickCards } = accountOf(call);
  const { state, card: number } = findPlacedOrder(call, call.body.orderCode).payment;
  if (state !== 'paid' || !number) throw new Refusal('E170002', 'No card has paid this order');
  if (!oneClickCards.some((card) => card.number === number && card.stage === 'listed')) {
    oneClickCards.push({ token: randomUUID(), number, stage: 'listed' });
  }
  return { message: 'success' };
}

const passwordState = (call: Call) => ({ isSet: accountOf(call).oneClickPassword !== undefined });

export const oneClickCalls = {
  postCathayBankOneClickPayInit(call) {
    if (!call.body.payload) throw new Refusal('E170009', 'The payload is missing');
    accountOf(call).isKitStarted = true;
    return toKit({ next: 'ready' });
  },
  postCathayBankOneClickPayBindCard: bindCard,
  postCathayBankOneClickPayResendOtp: (call) => askForCode(call, findCard(call, fromKit(call).cardId, 'bound').token),
  postCathayBankOneClickPayVerifyOtp(call) {
    const { cardId, otp } = fromKit(call);
    const card = findCard(call, cardId, 'bound');
    checkBankCode(call, card.token, otp);
    card.stage = 'verified';
    return toKit({ cardId, next: 'ready' });
  },
  postCathayBankOneClickBindCardAfterPayment: bindAfterPayment,

  getCathayBankOneClickPayGetCards: (call) =>
    accountOf(call)
      .oneClickCards.filter(({ stage }) => stage === 'listed')
      .map(({ token, name, number }, at) => ({
        token,
        cardName: name ?? '',
        cardNumber: number,
        cardType: cardTypeOf(number),
        default: at === 0,
        isDefault: at === 0,
      })),
  postCathayBankOneClickPaySyncData(call) {
    fromKit(call);
    const cards = accountOf(call).oneClickCards.filter(({ stage }) => stage !== 'bound');
    return toKit({ cards: cards.map(({ token, number }) => ({ cardId: token, cardNumber: number })) });
  },
  postCathayBankOneClickPayUpdateCard(call) {
    const card = findCard(call, call.body.token, 'verified', 'listed');
    Object.assign(card, { stage: 'listed', name: call.body.cardName ?? card.name });
    return {};
  },
  postCathayBankOneClickPaySetDefaultCard(call) {
    moveToFront(accountOf(call).oneClickCards, findCard(call, call.body.cardId, 'listed'));
    return {};
  },
  postCathayBankOneClickPayRemoveCard(call) {
    fromKit(call);
    const [account, card] = [accountOf(call), findCard(call, call.body.cardId, 'verified', 'listed')];
    account.oneClickCards = account.oneClickCards.filter((one) => one !== card);
    return toKit({ cardId: card.token, next: 'ready' });
  },
  postCathayBankOneClickPayVerifyOtherBankCard: (call) => ({ isAllowed: accountOf(call).isKitStarted === true }),

  postCathayBankOneClickPayChargeApp: charge,
  postCathayBankOneClickPayChargeAppStatus(call) {
    const { otp } = fromKit(call);
    const order = orderToCharge(call);
    if (order.payment.state === 'pending') {
      checkBankCode(call, order.payment.id, otp);
      settlePayment(call, order);
    }
    return chargeRecord(call, order);
  },

  getCathayBankOneClickPayIsTransactionPasswordSet: passwordState,
  postCathayBankOneClickPayValidateTransactionPassword: passwordState,
  postCathayBankOneClickPaySetTransactionPassword(call) {
    const [account, { password, newPassword }] = [accountOf(call), call.body];
    const isRight = account.oneClickPassword === undefined || account.oneClickPassword === password;
    if (!isRight || !/^\d{6}$/.test(newPassword)) throw new Refusal('E170012', 'The password is not right');
    account.oneClickPassword = newPassword;
    return {};
  },
  postCathayBankOneClickPayForgetTransactionPw(call) {
    if (call.query.email !== signedIn(call).email) throw notFound('Account');
    accountOf(call).oneClickPassword = undefined;
    return {};
  },
} satisfies Calls;
