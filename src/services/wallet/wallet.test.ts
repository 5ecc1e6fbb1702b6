import { testShop } from '@test/shop';
import type { NetworkError } from '@/network/network-error';
import { ask } from '@/store/ask';
import { BiometricActions } from '@/store/biometric/actions';
import { CartActions } from '@/store/cart/actions';
import { EGiftCardActions as Gifts } from '@/store/e-gift-card/actions';
import { EPrepayCardActions as Prepaid } from '@/store/e-prepay-card/actions';
import { EWalletActions as Wallet } from '@/store/e-wallet/actions';
import { TransactionPasswordActions as Password } from '@/store/transaction-password/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const password = '135790';
const [ownCard, printedCard] = ['6280000000000001', '6280000000000004'];
const twice = (digits: string) => ({ newPassword: digits, passwordConfirm: digits });

/** The backend's error code, or "accepted". */
const verdict = (asked: Promise<unknown>) =>
  asked.then(
    () => 'accepted',
    (error: NetworkError & { response?: { data: { errors: { msgCode: string }[] } } }) =>
      error.response?.data.errors[0]?.msgCode ?? error.getErrorCode(),
  );
const validate = (digits: string) =>
  verdict(ask((d, f) => Password.postValidateTransactionPassword({ password: digits }, d, f)));
const cards = () => ask((d, f) => Wallet.getEWalletCardList(d, f));

test('a new member sets a password before the prepaid card can be activated', async () => {
  const { store } = await testShop.enter({ member: true, email: 'arun@example.com' });
  const activate = () => verdict(ask((d, f) => Prepaid.postEPrepayCard(d, f)));
  const create = (digits: string) =>
    verdict(ask((d, f) => Password.postCreatingTransactionPassword(twice(digits), d, f)));

  await verdict(ask((d, f) => Password.getCheckTransactionPasswordIsSet(d, f)));
  expect(store.getState().transactionPassword).toMatchObject({ isSetTransactionPassword: false, error: null });
  expect([await activate(), await create('12345')]).toEqual(['E180005', 'E180003']);
  expect([await create('123456'), await create('654321')]).toEqual(['accepted', 'E180004']);
  // A second activation finds the card of the first.
  expect([await activate(), await activate()]).toEqual(['accepted', 'accepted']);
  expect(await cards()).toMatchObject({ EPrepayCard: { balance: { value: 0 } }, EGiftCards: [] });
});

test('a check without a response does not mean that the password is missing', async () => {
  const { store } = await testShop.enter({ member: true });
  const check = () => ask((d, f) => Password.getCheckTransactionPasswordIsSet(d, f));
  await check();
  await testShop.failing({ match: '*transactionPassword', drop: true });
  await expect(check()).rejects.toBeDefined();
  expect(store.getState().transactionPassword).toMatchObject({
    isSetTransactionPassword: true,
    error: expect.anything(),
  });
});

test('five wrong attempts lock the password, also for pay codes, until it is reset; the member stays signed in', async () => {
  const { store, settled } = await testShop.enter({ member: true });
  const tries = [];
  for (const digits of ['', '1', '2', '3', '4', password]) tries.push(await validate(digits));
  expect(tries).toEqual([...Array(4).fill('E180001'), 'E180002', 'E180002']);
  expect(await verdict(ask((d, f) => Prepaid.getEPrepayCardGenCode({ password }, d, f)))).toBe('E180002');
  expect(store.getState().user.user.tvyhk).toBeTruthy();

  await ask((d, f) => Password.postSendingResetTransactionPasswordEmail(d, f));
  const token = (await testShop.outbox())[0]?.code ?? '';
  for (const digits of ['222222', '333333']) {
    store.dispatch(Password.postResetTransactionPassword({ token, ...twice(digits) }));
    await settled();
  }
  expect([await validate('333333'), await validate('222222')]).toEqual(['E180001', 'accepted']);
});

test('a pay code requires the password or the linked device, and is used once the till has accepted it', async () => {
  await testShop.enter({ member: true });
  const deviceToken = await ask<string>((d, f) => BiometricActions.postLinkBiometric('phone-1', 'tvyhk', d, f));
  const device = { deviceId: 'phone-1', deviceToken };
  const request = { id: ownCard, password, ...device };
  await ask((d, f) => Prepaid.getEPrepayCardGenCode(request, d, f));
  const { barCode = '' } = await ask((d, f) =>
    Gifts.getEGiftCardGenCode({ ...request, loginType: 'biometricLogin' }, d, f),
  );
  expect((await testShop.seen('/payCode')).map(({ body }) => body)).toEqual([{ password }, { device }]);

  const isUsed = () => verdict(ask((d, f) => Wallet.getEWalletValidateTransactionHistory(barCode, d, f)));
  const scan = async (amount: number) => (await testShop.control('till', { code: barCode, amount })).status;
  expect([await isUsed(), await scan(101), await scan(40), await scan(40), await isUsed()]).toEqual([
    'E404',
    400,
    200,
    400,
    'accepted',
  ]);
  const { results } = await ask((d, f) => Wallet.getEWalletTransactionHistory('100', '0', ownCard, d, f));
  expect(results?.[0]).toMatchObject({ amount: { value: -40 }, balance: { value: 60 } });
});

test('several cards pay for one bag, each up to its balance', async () => {
  const { store, settled, token } = await testShop.enter({ member: true });
  store.dispatch(CartActions.getAllCarts());
  await settled();
  store.dispatch(CartActions.getCartsEntries({ code: '400020', qty: 5 }));
  await settled();
  await ask((d, f) => Gifts.postCollectEGiftCard(printedCard, '482913', d, f));
  const deduct = (cardId: string, amount: number) =>
    verdict(ask((d, f) => Gifts.giftCardDeduction(cardId, amount, d, f)));

  expect([await deduct(ownCard, 101), await deduct(ownCard, -1)]).toEqual(['E180013', 'E180014']);
  expect(await Promise.all([deduct(ownCard, 30.5), deduct(printedCard, 20)])).toEqual(['accepted', 'accepted']);
  const paid = await ask((d, f) => Prepaid.postEPrepaidCardDeduction(10, d, f));
  expect(paid).toMatchObject({ giftCardPaidAmount: { total: { value: 50.5 } }, prepayCardPaidAmount: { value: 10 } });
  expect(paid.amountToPay?.value).toBeCloseTo((paid.totalPrice?.value ?? 0) - 60.5);

  await ask((d, f) => Gifts.giftCardDeductionReverse(ownCard, d, f));
  await ask((d, f) => Prepaid.postEPrepayCardToCart(d, f));
  const { carts } = await testShop.look('/tvyhk/users/current/carts', token);
  expect(carts.filter(({ cartUsage }: typeof paid) => cartUsage !== 'EXPRESS')).toMatchObject([
    { giftCardPaidAmount: { payments: [{ cardId: printedCard }] } },
  ]);
});

test('a transfer sends the recipient as typed, and moves the coupon to them', async () => {
  const { token } = await testShop.enter({ member: true });
  const send = (value: string, ticketNo = 'EV-1001-7') =>
    verdict(ask((d, f) => Wallet.transferCouponOrVoucherToAnotherMember({ type: 'email', value, ticketNo }, d, f)));
  const couponsOf = async (who: string) =>
    (await testShop.look('/tvyhk/users/current/eWallet/coupons', who)).vouchers.length;

  expect(await send('a+b%41&c@example.com')).toBe('E180020');
  expect((await testShop.seen('/transferCoupon'))[0]?.query).toMatchObject({
    email: 'a+b%41&c@example.com',
    type: 'E_WALLET',
  });
  expect([await send('mei@example.com'), await send('arun@example.com', 'EV-1001-6')]).toEqual(['E180021', 'E180022']);
  expect([await send('arun@example.com'), await send('arun@example.com')]).toEqual(['accepted', 'E120001']);
  expect([await couponsOf(token), await couponsOf(await testShop.signIn('arun@example.com'))]).toEqual([0, 2]);
});
