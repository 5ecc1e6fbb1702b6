import { findCart } from '../../bag/find-cart';
import type { Call, Calls } from '../../call';
import { signedIn } from '../../owner';
import { notFound, Refusal } from '../../refusal';
import { inMarket } from '../../shop/markets';
import { serialNumber } from '../../state/holdings';
import { balanceOf, type Card, walletsOf } from '../../state/wallets';
import { active, balanceLimit, cardRecord, cardsOf, ownCard } from './cards';
import { deduct, takeBack } from './deductions';
import { openPurchase } from './purchase-cart';
import { requirePassword } from './transaction-password';

const rechargeAmounts = ({ market }: Call) => [100, 250, 500, 1000, 2500].map((hkd) => inMarket(market, hkd));

/** Refuses an amount that is not on offer or that would exceed the card's limit. */
export function checkRecharge(call: Call, amount: number): void {
  const card = active(ownCard(call, 'prepaid'));
  if (!rechargeAmounts(call).includes(amount) || balanceOf(card) + amount > balanceLimit(call)) {
    throw new Refusal('E180014', 'The card cannot take this amount');
  }
}

/** Credits a paid recharge. */
export function rechargePrepaidCard(call: Call, amount: number): void {
  ownCard(call, 'prepaid').transactions.push({ type: 'RECHARGE', amount, at: call.shop.now().getTime() });
}

export const prepaidCardCalls = {
  activatingEPrepayCardAPI(call) {
    requirePassword(call);
    if (cardsOf(call, 'prepaid').length > 0) throw new Refusal('E180011', 'The member has a prepaid card');
    const owner = signedIn(call).uid;
    const card: Card = { id: `6270${serialNumber()}`, kind: 'prepaid', status: 'ACTIVE', owner, transactions: [] };
    walletsOf(call).cards.push(card);
    return cardRecord(call, card);
  },
  addEPrepayCardToCart(call) {
    active(ownCard(call, 'prepaid'));
    // The amount is sent with the order.
    return openPurchase(call, { kind: 'recharge', amount: 0 });
  },
  rechargeEPrepayAmountOption(call) {
    if (findCart(call).notes.purchase?.kind !== 'recharge') throw notFound('Recharge');
    return rechargeAmounts(call).map(String);
  },
  postEprepaidCardDeduction: (call) => deduct(call, ownCard(call, 'prepaid'), call.query.amount),
  deleteEprepaidCardDeduction: (call) => takeBack(call, ownCard(call, 'prepaid')),
} satisfies Calls;
