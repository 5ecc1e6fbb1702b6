import type { CardPointRedemption } from '@/records/bank-offers';
import { ownerOfMobile } from '../../accounts/credentials';
import { paymentAccountOf } from '../../bag/payment';
import type { Call, Calls, Shopper } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { maskCard, pointsCard } from '../../shop/cards';
import type { Payment } from '../../state/payments';
import { checkBankCode, sendBankCode } from './bank-codes';
import { findPlacedOrder } from './settle';

const pointsPerDollar = 250;
const purpose = 'cardPoints';

/** The payment of the request, if its card has points to repay it. */
function paymentOf(call: Call) {
  const { payment } = findPlacedOrder(call, call.query.orderCode ?? call.body.orderCode);
  const isOpen = payment.state === 'paid' && payment.card === maskCard(pointsCard) && !payment.paidBack;
  if (call.market.id !== 'tvyhk' || !isOpen) throw new Refusal('E115023', 'Card points cannot pay this order');
  return payment;
}

function limits(call: Call) {
  const { amount } = paymentOf(call);
  const { balance, isVerified } = paymentAccountOf(call).cardPoints;
  if (!isVerified) throw new Refusal('E170013', 'The card holder has not been verified');
  const most = Math.floor(Math.min(amount, balance / pointsPerDollar) * 10 + 1e-6) / 10;
  return { minimumMoneyToRedeem: 1, maximumMoneyToRedeem: most, currencyCode: call.market.currency };
}

function redeem(call: Call): CardPointRedemption {
  const { minimumMoneyToRedeem: least, maximumMoneyToRedeem: most } = limits(call);
  const transactionAmount = Number(call.body.transactionAmount);
  if (!(transactionAmount >= least && transactionAmount <= most))
    throw new Refusal('E170003', `Points pay up to ${most}`);
  const payment = paymentOf(call);
  const redeemedPoint = Math.round(transactionAmount * pointsPerDollar);
  payment.paidBack = transactionAmount;
  paymentAccountOf(call).cardPoints.balance -= redeemedPoint;
  return { transactionAmount, redeemedPoint, maskedCardNumber: payment.card };
}

/** For a cancelled order: the bank gives back the points that have repaid it. */
export function returnCardPoints(call: Shopper, payment: Payment): void {
  paymentAccountOf(call).cardPoints.balance += Math.round((payment.paidBack ?? 0) * pointsPerDollar);
  payment.paidBack = undefined;
}

export const cardPointCalls = {
  postCityPayWithPointsIsFirstTimeUserApi(call) {
    paymentOf(call);
    return { isFirstTimeUser: !paymentAccountOf(call).cardPoints.isVerified };
  },
  postCityPayWithPointsGetOTPApi(call) {
    paymentOf(call);
    const { mobile, mobileCountryCode } = call.body;
    if (ownerOfMobile(call, mobile, mobileCountryCode) !== signedIn(call)) {
      throw new Refusal('E115019', 'The bank knows another number');
    }
    sendBankCode(call, purpose);
    return {};
  },
  postCityPayWithPointsVerifyOTPApi(call) {
    paymentOf(call);
    checkBankCode(call, purpose, call.body.otpCode);
    paymentAccountOf(call).cardPoints.isVerified = true;
    return {};
  },
  postCityPayWithPointsRedemptionInfoApi: limits,
  postCityPayWithPointsRedeemApi: redeem,
} satisfies Calls;
