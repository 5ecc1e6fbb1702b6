import { testShop } from '@test/shop';
import { DeliveryActions } from '@/store/delivery/actions';
import { EGiftCardActions as Gifts } from '@/store/e-gift-card/actions';
import { EPrepayCardActions as Prepaid } from '@/store/e-prepay-card/actions';
import { EWalletActions as Wallet } from '@/store/e-wallet/actions';
import { McouponActions } from '@/store/mcoupon/actions';
import { MemberPointsActions as Points } from '@/store/member-points/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { OrderHistoryActions } from '@/store/order-history/actions';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { PaymentActions as Payment } from '@/store/payment/actions';
import { ProfileActions } from '@/store/profile/actions';
import { TransactionPasswordActions as Password } from '@/store/transaction-password/actions';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

type Requests = Record<string, Parameters<Awaited<ReturnType<typeof testShop.enter>>['ask']>[0]>;

/** The names of the requests that succeed when every answer is this body. */
async function succeeding(requests: Requests, body: unknown): Promise<string[]> {
  const { ask } = await testShop.enter({ member: true });
  await testShop.failing({ match: '*', body });
  const names = [];
  for (const [name, request] of Object.entries(requests)) if ('ok' in (await ask(request))) names.push(name);
  return names;
}

const commerce: Requests = {
  order: (d, f) => Payment.placeOrderCheckout({}, d, f),
  memberCard: (d, f) => Payment.postMemberTransfer({ orderCode: '1' }, d, f),
  points: (onSuccess, onFailure) => Points.redeemMemberPoints({ pointsMoney: 5, onSuccess, onFailure }),
  giftCard: (d, f) => Gifts.giftCardDeduction('6280000000000001', 5, d, f),
  prepaidCard: (d, f) => Prepaid.postEPrepaidCardDeduction(5, d, f),
  paidAtTill: (d, f) => Wallet.getEWalletValidateTransactionHistory('9100', d, f),
  hasSixDigits: (d, f) => Password.getCheckTransactionPasswordIsSet(d, f),
  sixDigits: (d, f) => Password.postValidateTransactionPassword({ password: '000000' }, d, f),
  password: (d, f) => MyAccountActions.putChangePassword('Shopping1', 'Shopping2', d, f),
  deletion: (d, f) => ProfileActions.deleteUsersUserId(d, f),
};

const middleware: Requests = {
  coupon: (d, f) => McouponActions.postRedeemCoupon(7001, d, f),
  code: (d, f) => OtpTokenActions.requestOtpToken('REGISTRATION', 'SMS', '61110000', d, f, '852'),
  picture: (d, f) => ProfileActions.postProfileImageUpdate('iVBORw0KGgo=', 'png', d, f),
};

test('a maintenance notice never counts as a payment, redemption, message or confirmation', async () => {
  expect(await succeeding({ ...commerce, ...middleware }, { status: { code: 7700 } })).toEqual([]);
});

test('neither does a web page instead of the response', async () => {
  expect(await succeeding(commerce, '<!DOCTYPE html><title>Back soon</title>')).toEqual([]);
});

test('a web page or an empty body is not an empty list of orders', async () => {
  const lists: Requests = {
    orders: (d, f) => OrderHistoryActions.getOnlineOrderHistory({}, d, f),
    deliveryModes: (onSuccess, onFailure) => DeliveryActions.getAllDeliveryModesForCart({ onSuccess, onFailure }),
  };
  expect(await succeeding(lists, '<!DOCTYPE html><title>Back soon</title>')).toEqual([]);
  expect(await succeeding(lists, '')).toEqual([]);
  expect(await succeeding(lists, {})).toEqual(Object.keys(lists));
});

test('a purchase whose cart has no code fails, so that the bag is not ordered in its place', async () => {
  const purchases: Requests = {
    memberCard: (d, f) => Payment.postMemberCardForPurchase({}, d, f),
    recharge: (d, f) => Prepaid.postEPrepayCardToCart(d, f),
    gift: (d, f) => Gifts.postAddEGiftCardToCart({ couponId: 'GIFT100', message: '' }, d, f),
  };
  expect(await succeeding(purchases, {})).toEqual([]);
  expect(await succeeding(purchases, { code: '7' })).toEqual(Object.keys(purchases));
});
