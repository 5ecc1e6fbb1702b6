import { isRefusal, markAsRefused } from '@/basics/outcome';
import { LocalRefusal, NetworkError } from '@/network/network-error';
import type { CartWsDTO } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import type { MemberPointsActions } from '@/store/member-points/actions';
import { PaymentActions } from '@/store/payment/actions';
import type { FieldsOf } from '@/store/request-types';
import type { RootState } from '@/store/root-reducer';
import { longestWork } from '../engine/after-loss';
import { type CallRow, send } from '../engine/define-calls';
import type { Reply, Run } from '../engine/run';
import { callback, dispatch, type Steps } from '../engine/steps';
import { findOrder } from '../payment/find-order';
import { orderRequest } from '../payment/place-order';

type Redemption = FieldsOf<typeof MemberPointsActions.redeemReward>;

type RedemptionCart = CartWsDTO & { code: string };

async function redemptionCart(): Promise<RedemptionCart> {
  const reply = await ask((done, failed) => CartActions.createRedemptionCentreCart({}, done, failed));
  const cart = reply?.carts?.[0];
  if (!cart?.code) throw new NetworkError({ code: 'NO_REDEMPTION_CART' });
  return { ...cart, code: cart.code };
}

/** Products that an earlier attempt left in the cart would be ordered too, and cost points. */
async function emptyCart(cart: RedemptionCart): Promise<RedemptionCart> {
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

const plainCode = (productCode: string) => productCode.replace(/^bp_/i, '');

/** An attempt whose answer was lost may have put it there. */
const holdsOnly = ({ entries = [] }: RedemptionCart, productCode: string): boolean =>
  entries.length === 1 && entries[0]?.quantity === 1 && entries[0].product?.code === plainCode(productCode);

/** Puts one unit of a reward into a cart of its own. */
async function fillCart(productCode: string): Promise<string> {
  let cart = await redemptionCart();
  if (!holdsOnly(cart, productCode)) {
    cart = await emptyCart(cart);
    await ask((done, failed) => CartActions.addRedemptionProduct({ cartId: cart.code, productCode }, done, failed));
  }
  if (cart.paymentMode === undefined) await choosePaymentMode(cart.code);
  return cart.code;
}

/** The order that is being made of the redemption cart. Until its result is known, the backend may still read it. */
let ordering: { press: Run<Redemption>; key: string; cartId: string } | undefined;

/** The cart for this press. A repetition leaves the cart as it is, and sends the same order again. */
function* cartFor(run: Run<Redemption>): Steps<string> {
  if (ordering?.key === run.key) return ordering.cartId;
  try {
    if (ordering && !(yield* isOver(ordering.press))) throw new LocalRefusal('redemption_redeem_unconfirmed');
    const cartId: string = yield fillCart(run.payload.productCode);
    ordering = { press: run, key: run.key, cartId };
    return cartId;
  } catch (failure) {
    // Only the order spends points. The wrapping's text would be about a step alone.
    const cause = failure instanceof NetworkError && !(failure instanceof LocalRefusal) ? failure.error : failure;
    markAsRefused(cause);
    throw cause;
  }
}

function* isOver(press: Run<Redemption>): Steps<boolean> {
  return press.isOfFormerMember || Date.now() - press.lostAt > longestWork || Boolean(yield* findReward(press));
}

/** Rewards are in the list of orders, too. */
function* findReward(press: Run<Redemption>): Steps<Reply | false> {
  const quantities = { [plainCode(press.payload.productCode)]: 1 };
  const wanted = { placedAt: press.startedAt, contents: { quantities, amount: 0 } };
  const order = yield* findOrder(press, wanted, press.state.payment.lastOrderCode);
  if (!order) return false;
  if (ordering?.press === press) ordering = undefined;
  return { status: 200, data: order };
}

const rewardsIn = (state: RootState) => state.ecouponvouchers.usersRewardsCouponData?.vouchers ?? [];

/** Spends the member's points on one unit of a reward. */
export const redeemReward: CallRow<Redemption> = {
  mode: 'leading',
  *steps(run): Steps {
    const custCartId = yield* cartFor(run);
    try {
      const reply = yield* send(run, orderRequest(run, { custCartId }));
      ordering = undefined;
      return reply;
    } catch (failure) {
      if (isRefusal(failure)) ordering = undefined;
      throw failure;
    }
  },
  success: [dispatch(PaymentActions.placeOrderCheckoutSuccess, 'copy'), callback('onSuccess')],
  failure: [callback('onFailure', 'networkError')],
  afterLoss: {
    findResult: findReward,
    alsoAfterRefusal: true,
    text: 'redemption_redeem_unconfirmed',
    shown: {
      isIn: (state, { payload, state: before }) => {
        const known = rewardsIn(before).map(({ voucherCode }) => voucherCode);
        return rewardsIn(state).some(
          ({ voucherCode, memberRewardProduct }) =>
            memberRewardProduct?.code?.includes(plainCode(payload.productCode)) && !known.includes(voucherCode),
        );
      },
      on: ['MyRewards'],
    },
  },
};
