import { testShop } from '@test/shop';
import { AddressActions } from '@/store/address/actions';
import { BankDayActions } from '@/store/bank-day/actions';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CouponCodeActions } from '@/store/coupon-code/actions';
import { ECouponVoucherActions } from '@/store/e-coupon-voucher/actions';
import { EWalletActions } from '@/store/e-wallet/actions';
import { LoginActions } from '@/store/login/actions';
import { PaymentActions } from '@/store/payment/actions';
import { Vaz2uzActions } from '@/store/vaz2uz/actions';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 1, 1, 1] }));

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test.each([
  ['done', 'ok', { lose: 'closed' }],
  ['not done', 'failed', { drop: true }],
] as const)('a removal that is refused after a lost answer was %s, as the backend tells', async (_, heard, loss) => {
  const { ask, settled, store } = await testShop.enter({ member: true });
  await ask((onSuccess, onFail) => CartActions.getAllCarts({ onSuccess, onFail }));
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400020', qty: 6, onSuccess, onFail }));
  const { payments } = (await ask((done, failed) => PaymentActions.getPaymentDetails({}, done, failed))).ok;
  const { addresses } = (await ask(AddressActions.getAddresses)).ok;
  await ask((onSuccess, onFail) => CartActions.getCartsEntries({ code: '400080', qty: 1, onSuccess, onFail }));
  const [productCodes, cartId] = ['400080', CartSelectors.cartId(store.getState())];
  await ask((onSuccess, onFail) =>
    CartActions.moveCartEntriesToNextTimePurchase({ productCodes: [productCodes], onSuccess, onFail }),
  );
  const [bankDayUid, voucherId, paymentDetailsId] = ['harbourDay', 'EV-1001-1', payments[0].id];
  const [type, wallet] = ['OVRA', { couponId: 'EV-1001-4', sourceType: 'E_WALLET' }];
  const voucher = { voucherId: wallet.couponId, type: wallet.sourceType };
  await ask((done, failed) => PaymentActions.setCreditCard({ paymentDetailsId }, done, failed));
  await ask((onSuccess, onFail) => BankDayActions.applyBankDayPromotion({ bankDayUid, onSuccess, onFail }));
  await ask((done, failed) => CouponCodeActions.applyCouponCode('WELCOME10', done, failed));
  for (const one of [{ voucherId, type }, voucher]) {
    await ask((onSuccess, onFail) => ECouponVoucherActions.postOvravouchersVoucherId({ ...one, onSuccess, onFail }));
  }
  await ask((done, failed) => CartActions.saveExternalMemberNumber({ externalMemberNumber: '42' }, done, failed));
  const express = { baseSiteId: 'tvyhk', cartId: CartSelectors.getExpressCartResponse(store.getState()).code };
  const prescription = { ...express, ePrescriptionCode: 'EP-1', orderEntries: [] };
  await ask((done, failed) => Vaz2uzActions.setHybrisPrescriptionCart(prescription, done, failed));

  const removals: Parameters<typeof ask>[0][] = [
    (onSuccess, onFail) => BankDayActions.removeBankDayPromotion({ bankDayUid, onSuccess, onFail }),
    (done, failed) => CouponCodeActions.removeCouponCode('welcome10', done, failed),
    (onSuccess, onFail) => ECouponVoucherActions.deleteOvravouchersVoucherId({ voucherId, type, onSuccess, onFail }),
    (done, failed) => EWalletActions.removeAppliedEdenredCouponFromCart(wallet, done, failed),
    (done, failed) => PaymentActions.deleteSelectedCreditCard({ paymentDetailsId }, done, failed),
    (onSuccess, onFailure) => PaymentActions.deleteCreditCard({ paymentDetailsId, onSuccess, onFailure }),
    (done, failed) => AddressActions.deleteAddressesAddressId('current', addresses[0].id, done, failed),
    (onSuccess, onFailure) => CartActions.removeNextTimePurchase({ cartId, productCodes, onSuccess, onFailure }),
    (done, failed) => CartActions.deleteExternalMemberNumber({}, done, failed),
    (done, failed) => Vaz2uzActions.removeHybrisPrescriptionCart(express, done, failed),
    (done, failed) => LoginActions.delinkSocialMedia('facebook', done, failed),
  ];
  const results = [];
  for (const removal of removals) {
    await testShop.failing({ match: 'DELETE *', ...loss, times: 1 }, { match: 'DELETE *', status: 400 });
    results.push(Object.keys(await ask(removal)));
    await settled();
  }
  expect(results).toEqual(removals.map(() => [heard]));
});

test('Facebook is unlinked also when another device has done it before', async () => {
  const { ask, token } = await testShop.enter({ member: true });
  await testShop.changeElsewhere('DELETE', '/tvyhk/users/current/socialMedia/facebook', token);
  const unlinked = await ask((done, failed) => LoginActions.delinkSocialMedia('facebook', done, failed));
  expect(unlinked).toHaveProperty('ok.status', 200);
});
