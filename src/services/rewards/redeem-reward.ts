import { markAsRefused } from '@/basics/outcome';
import { ApiEndpoints } from '@/network/api-endpoints';
import { NetworkError } from '@/network/network-error';
import type { CartWsDTO } from '@/records/cart';
import type { RewardVoucher } from '@/records/coupon';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import type { MemberPointsActions } from '@/store/member-points/actions';
import { PaymentActions } from '@/store/payment/actions';
import type { FieldsOf } from '@/store/request-types';
import { emptyReply } from '../engine/after-loss';
import { type CallRow, send } from '../engine/define-calls';
import type { Reply } from '../engine/run';
import { callback, type Steps } from '../engine/steps';

async function redemptionCart(): Promise<CartWsDTO & { code: string }> {
  const reply = await ask((done, failed) => CartActions.createRedemptionCentreCart({}, done, failed));
  const cart = reply?.carts?.[0];
  if (!cart?.code) throw new NetworkError({ code: 'NO_REDEMPTION_CART' });
  return { ...cart, code: cart.code };
}

/** Products that an earlier attempt left in the cart would be ordered too, and cost points. */
async function emptyCart() {
  const cart = await redemptionCart();
  // Starting with the last one: entries are renumbered when a previous one is removed.
  const numbers = (cart.entries ?? []).map(({ entryNumber }) => Number(entryNumber)).sort((a, b) => b - a);
  const removals: boolean[] = [];
  for (const entryNumber of numbers) {
    const removal = ask((onSuccess, onFail) =>
      CartActions.deleteCartEntry({ cartId: cart.code, entryNumber, onSuccess, onFail }),
    );
    removals.push(await removal.then(() => true).catch(() => false));
  }
  if (removals.every(Boolean)) return cart;
  const again = await redemptionCart();
  if (again.entries?.length) throw new NetworkError({ code: 'REDEMPTION_CART_NOT_EMPTY' });
  return again;
}

/** The backend accepts no order without a payment method, even when points pay everything. */
async function choosePaymentMode(cartId: string): Promise<void> {
  const reply = await ask<{ paymentModes?: { code?: string }[] }>((onSuccess, onFailure) =>
    PaymentActions.getPaymentModes({ memberCartId: cartId, onSuccess, onFailure }),
  );
  const paymentModeId = reply?.paymentModes?.[0]?.code;
  if (!paymentModeId) return;
  await ask((done, failed) => PaymentActions.setPaymentModes({ custCartId: cartId, paymentModeId }, done, failed));
}

/** Puts one unit of a reward into a cart of its own. */
async function fillCart(productCode: string): Promise<string> {
  const cart = await emptyCart();
  await ask((done, failed) => CartActions.addRedemptionProduct({ cartId: cart.code, productCode }, done, failed));
  if (cart.paymentMode === undefined) await choosePaymentMode(cart.code);
  return cart.code;
}

/** The failure of a step without its wrapping, whose text would be about that step alone. */
const unwrapped = (failure: unknown) => (failure instanceof NetworkError ? failure.error : failure);

/** Rejects with the first step that fails. Only the order spends points. */
async function order(productCode: string): Promise<Reply> {
  const custCartId = await fillCart(productCode).catch((failure) => {
    markAsRefused(unwrapped(failure));
    throw failure;
  });
  await ask((done, failed) => PaymentActions.placeOrderCheckout({ custCartId }, done, failed));
  return emptyReply;
}

/** Spends the member's points on one unit of a reward. */
export const redeemReward: CallRow<FieldsOf<typeof MemberPointsActions.redeemReward>> = {
  mode: 'leading',
  *steps({ payload }): Steps {
    try {
      return yield order(payload.productCode);
    } catch (failure) {
      throw unwrapped(failure);
    }
  },
  success: [callback('onSuccess')],
  failure: [callback('onFailure', 'networkError')],
  afterLoss: {
    /** Either the new reward is listed, or its points are gone. Both can take a moment. */
    *findResult(run): Steps<Reply | false> {
      const { productCode, points } = run.payload;
      const { ecouponvouchers, points: balance } = run.state;
      const known = ecouponvouchers.usersRewardsCouponData?.vouchers;
      const { data } = yield* send(run, { record: ApiEndpoints.postMemberRewardApi, data: {}, lists: ['vouchers'] });
      const isNew = ({ voucherCode, memberRewardProduct }: RewardVoucher) =>
        memberRewardProduct?.code?.includes(productCode) &&
        known?.every((reward) => reward.voucherCode !== voucherCode);
      if (data.vouchers.some(isNew)) return emptyReply;

      const before = balance.userWsDTO?.pointBalanceInformation?.overallPointsBalance;
      const { data: now } = yield* send(run, { record: ApiEndpoints.usersUserIdMemberPointBalanceAPI });
      const left = now.pointBalanceInformation.overallPointsBalance;
      return Boolean(points && before && left === before - points) && emptyReply;
    },
    alsoAfterRefusal: true,
    text: 'redemption_redeem_unconfirmed',
  },
};
