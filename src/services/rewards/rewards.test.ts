import { testShop } from '@test/shop';
import { UxcamEvents } from '@/analytics/uxcam-events';
import type { NetworkError } from '@/network/network-error';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import type { AppAction } from '@/store/create-actions';
import { ECouponVoucherActions as Coupons } from '@/store/e-coupon-voucher/actions';
import { GiftCardActions } from '@/store/gift-card/actions';
import { McouponActions } from '@/store/mcoupon/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { MCouponApis } from './mcoupon-apis';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());

async function memberWithBag() {
  const app = await testShop.enter({ member: true });
  app.store.dispatch(CartActions.getAllCarts());
  await app.settled();
  app.store.dispatch(CartActions.getCartsEntries({ code: '400020', qty: 3 }));
  await app.settled();
  return { ...app, bag: () => testShop.look('/tvyhk/users/current/carts/current', app.token) };
}

type Voucher = { voucherId: string; type?: string; value?: number };
const apply = (voucher: Voucher) =>
  ask((onSuccess, onFail) => Coupons.postOvravouchersVoucherId({ ...voucher, onSuccess, onFail }));

test.each<[Voucher, off: number, applying: object, removing: object]>([
  [{ voucherId: 'EV-1001-1' }, 30, {}, { userId: 'current', cartId: 'current' }],
  [
    { voucherId: 'EV-1001-1', type: 'OVRA', value: 30 },
    30,
    { type: 'OVRA' },
    { userId: 'current', cartId: 'current', type: 'OVRA' },
  ],
  [
    { voucherId: 'EV-1001-4', type: 'E_WALLET', value: 25 },
    25,
    { type: 'E_WALLET', amount: '25' },
    { type: 'E_WALLET' },
  ],
  [{ voucherId: 'EV-1001-6', type: 'E_WALLET' }, 50, { type: 'E_WALLET', amount: '' }, { type: 'E_WALLET' }],
])('the voucher %j lowers the bag by %d until it is removed', async (voucher, off, applying, removing) => {
  const { bag } = await memberWithBag();
  const before = (await bag()).amountToPay.value;
  await apply(voucher);
  expect(await bag()).toMatchObject({
    amountToPay: { value: expect.closeTo(before - off) },
    appliedVoucherDetails: [{ type: 'VOUCHER', voucherCode: voucher.voucherId }],
  });
  await ask((onSuccess, onFail) => Coupons.deleteOvravouchersVoucherId({ ...voucher, onSuccess, onFail }));
  expect(await bag()).toMatchObject({ amountToPay: { value: before }, appliedVoucherDetails: [] });

  const queries = (await testShop.seen('/ovravouchers')).map(({ query: { lang, curr, fields, ...own } }) => own);
  expect(queries).toEqual([{ voucherId: voucher.voucherId, ...applying }, removing]);
});

test.each([
  ['EV-1001-2', 'E120005'],
  ['EV-1001-3', 'E120003'],
  ['EV-1002-1', 'E120001'],
])(
  'a voucher that is used, expired or another member’s (%s) is rejected, and the reason is recorded',
  async (voucherId, code) => {
    await memberWithBag();
    const event = jest.spyOn(UxcamEvents, 'voucherCodeEvent');
    const error = (await apply({ voucherId }).catch((failure) => failure)) as NetworkError;
    expect(error.getErrorCode()).toBe(code);
    expect(event.mock.calls).toEqual([[voucherId, error.getMessage()]]);
  },
);

test.each<[string, (done?: () => void) => AppAction]>([
  ['points', (done) => MemberPointsActions.getUsersUserIdMemberPointBalance({}, done)],
  ['vouchers', (done) => Coupons.getUsersUserIdOvravouchers(done)],
  ['rewards', (done) => Coupons.postUsersRewardsCoupon({}, done)],
])('a page gets its %s even if the account requests them a moment later', async (_, request) => {
  const { store, settled } = await testShop.enter({ member: true });
  const heard = jest.fn();
  store.dispatch(request(heard));
  store.dispatch(request());
  await settled();
  expect(heard).toHaveBeenCalledTimes(1);
});

test('the vouchers that the checkout accepts are loaded beside the whole list', async () => {
  const { store, settled } = await testShop.enter({ member: true });
  store.dispatch(Coupons.getUsersUserIdOvravouchers(undefined, undefined, { validationUsage: 'CHECKOUT' }));
  store.dispatch(Coupons.getUsersUserIdOvravouchers());
  await settled();
  const { voucherListWsDTO: all, checkoutVoucherListWsDTO: accepted } = store.getState().ecouponvouchers;
  const statusesIn = (list = all) => [...new Set(list?.vouchers?.map(({ status }) => status))].sort();
  expect([statusesIn(all), statusesIn(accepted)]).toEqual([['EXPIRED', 'READY', 'REDEEMED'], ['READY']]);
});

test('a store coupon is listed as used once its code is closed, and is valid once', async () => {
  const { store, settled } = await testShop.enter({ member: true });
  const used = async () => (await ask((d, f) => McouponActions.postCouponList(true, d, f)))?.data?.mcouponList;
  const redeem = () => ask((d, f) => McouponActions.postRedeemCoupon(7001, d, f));

  expect([(await redeem()).data, await used()]).toEqual([{ mcouponId: 7001 }, []]);
  store.dispatch(McouponActions.postUpdateCouponExpired(7001));
  await settled();
  expect(await used()).toMatchObject([{ id: 7001, userRedeemTimes: 1 }]);
  await expect(redeem()).rejects.toMatchObject({ error: { code: 3102 } });
});

test('a refusal is a success where the backend shows the wish as fulfilled, as after a repeated request', async () => {
  await testShop.enter({ member: true });
  const use = (couponId: string) => ask((d, f) => Coupons.postRedeemMemberRewardsCoupon({ couponId }, d, f));
  const grab = (couponId: string) => ask((d, f) => Coupons.postGrabCoupons({ couponId }, d, f));
  const [usedReward, expiredReward] = ['RW-1001-2', 'RW-1001-3'];
  await use(usedReward);
  await expect(use(expiredReward)).rejects.toMatchObject({ outcome: 'refused' });
  await grab('FREESHIP');
  await expect(grab('SPRING15')).rejects.toMatchObject({ outcome: 'refused' });
});

test('the separate coupon client sends its bodies encrypted', async () => {
  await testShop.enter();
  await MCouponApis.getCouponList('USED');
  expect(await testShop.seen('/mCoupon/list')).toMatchObject([
    { body: { type: 'USED' }, headers: { 'x-content-iv': expect.any(String) } },
  ]);
});

test('a gift card’s redemption sends the card twice, and its amount in the body', async () => {
  const { store, settled } = await memberWithBag();
  const cardNumber = '6280000000000001';
  store.dispatch(GiftCardActions.postCardNumberRedeem('current', 'current', undefined, cardNumber, 12));
  await settled();
  expect(await testShop.seen(`/${cardNumber}/redeem`)).toMatchObject([
    { query: { cardNumber }, body: { amount: 12 }, status: 200 },
  ]);
});
