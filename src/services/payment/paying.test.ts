// Orders placed and paid through the services, against the stand-in.
import { testShop } from '@test/shop';
import axios from 'axios';
import type { PaymentReturn } from '@/records/order-payment';
import { AddressActions } from '@/store/address/actions';
import { BankDayActions as BankDay } from '@/store/bank-day/actions';
import { BankPromotionActions as BankPromotion } from '@/store/bank-promotion/actions';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { CitiPayWithPointActions as CardPoints } from '@/store/citi-pay-with-point/actions';
import type { AppAction } from '@/store/create-actions';
import { DeliveryActions } from '@/store/delivery/actions';
import { EPrepayCardActions } from '@/store/e-prepay-card/actions';
import { MemberPointsActions } from '@/store/member-points/actions';
import { OneClickPayActions as OneClick } from '@/store/one-click-pay/actions';
import { PaymentActions as Payment } from '@/store/payment/actions';
import { PrepaidcardRechargeActions } from '@/store/prepaidcard-recharge/actions';
import { UserSelectors } from '@/store/user-selectors';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

/** A member with two units of a product in the bag, to be delivered home. */
async function shopper(market: string, email?: string) {
  const { store, actions, ask, settled, token } = await testShop.enter({ market, member: true, email });
  const look = (path: string) => testShop.look(`/${market}${path}`, token);
  /** The answer to a request that must succeed. */
  async function get(request: Parameters<typeof ask>[0]) {
    const outcome = await ask(request);
    expect(outcome.failed?.error?.response?.data ?? outcome.failed).toBeUndefined();
    await settled();
    return outcome.ok;
  }
  const refusalOf = async (request: Parameters<typeof ask>[0]) =>
    (await ask(request)).failed?.error.response.data.errors[0].msgCode;
  /** The final outcome of a request without callbacks. */
  async function outcomeOf(action: AppAction) {
    store.dispatch(action);
    await settled();
    return actions
      .findLast(({ type }) => type.startsWith(`${action.type}_`))
      ?.type.split('_')
      .at(-1);
  }
  const chooseMode = (paymentModeId: string, memberCartId?: string) =>
    get((d, f) => Payment.setPaymentModes({ paymentModeId, memberCartId }, d, f));
  const order = (memberCartId?: string) => get((d, f) => Payment.placeOrderCheckout({ memberCartId }, d, f));
  /** Where the notification's redirects end. */
  const notify = (values: PaymentReturn) =>
    new Promise<string>((resolve, onFailure) => {
      const onSuccess = (_: unknown, { responseURL = '' }) => resolve(responseURL.replace(/^.*\/checkout\//, ''));
      store.dispatch(Payment.postNotifyFromPayment({ ...values, onSuccess, onFailure }));
    });
  /** The gateway's result, as the shop receives it. */
  const payAtGateway = (code: string, card: string) => testShop.control('payments', { market, code, card });

  store.dispatch(CartActions.getAllCarts());
  await settled();
  store.dispatch(CartActions.getCartsEntries({ code: '400020', qty: 2 }));
  await settled();
  await get((d, f) => DeliveryActions.setDeliveryMode({ deliveryModeId: 'HomeDelivery' }, d, f));
  const bag = () => look(`/users/current/carts/${CartSelectors.cartId(store.getState())}`);
  return { store, look, bag, get, refusalOf, outcomeOf, chooseMode, order, notify, payAtGateway };
}

const wallet = (linkData: string, encryptedPayload: string) => ({ pspCode: 'AndroidPay', linkData, encryptedPayload });

test('a rejected payment changes nothing; a paid order deducts stock and points and empties the bag, once', async () => {
  const { look, bag, get, refusalOf, outcomeOf, chooseMode, order, notify } = await shopper('tvyhk');
  const books = async () => ({
    stock: (await look('/products/400020')).stock.stockLevel,
    points: (await look('/users/current/points/balance')).pointBalanceInformation.overallPointsBalance,
    units: (await bag()).totalUnitCount,
  });
  const [before, price] = [await books(), (await bag()).amountToPay.value];
  const redeem = (pointsMoney: number) => (onSuccess: () => void, onFailure: () => void) =>
    MemberPointsActions.redeemMemberPoints({ pointsMoney, onSuccess, onFailure });
  expect(await refusalOf(redeem(13))).toBe('E170003');
  await get(redeem(10));
  expect(await refusalOf((d, f) => Payment.placeOrderCheckout({}, d, f))).toBe('E170001');
  await chooseMode('AndroidPayVisa');

  const refused = await order();
  expect(await notify(wallet(refused.code, 'declined'))).toBe(`notPaid?errorCode=E170005&orderCode=${refused.code}`);
  expect(await books()).toEqual(before);

  const [left, paid] = [await order(), await order()];
  expect(paid.amountToPay.value).toBeCloseTo(price - 10);
  expect(await notify(wallet(left.code, 'token'))).toContain('errorCode=E170006');
  expect(await notify(wallet(paid.code, 'token'))).toBe(`orderConfirmation/${paid.code}`);
  // No provider takes an approval twice, which changes nothing for the order.
  expect(await notify(wallet(paid.code, 'token'))).toContain('errorCode=E170005');
  expect(await books()).toEqual({
    stock: before.stock - 2,
    points: before.points - 2000 + Math.round(price),
    units: 0,
  });
  expect((await look('/users/current/orders')).orders[0]).toMatchObject({
    code: paid.code,
    properStatus: 'PAID',
    totalUnitCount: 2,
    paymentMode: { code: 'AndroidPayVisa' },
  });
  expect(await outcomeOf(Payment.verifyFrontEndReturn({ checkoutId: paid.code }))).toBe('SUCCESS');
  expect(await outcomeOf(Payment.verifyBackEndReturn({ pspCode: 'x', message: `payId=${paid.code}` }))).toBe('SUCCESS');
  expect(await refusalOf((d, f) => Payment.placeOrderCheckout({}, d, f))).toBe('E110014');
});

test('an OVO order is paid only after its push was approved, not by a return alone', async () => {
  const { get, chooseMode, order, notify, store } = await shopper('tvyid');
  await chooseMode('OVO');
  await get((onSuccess, onFailure) =>
    Payment.getVerifiyOVOMobileNumber({ mobileNumber: '08123456789', onSuccess, onFailure }),
  );
  const { code } = await order();
  const isPaid = () =>
    new Promise((tell) => {
      store.dispatch(
        Payment.getOrderPaySuccess({ payload: code, onSuccess: () => tell(true), onFailure: () => tell(false) }),
      );
    });
  expect(await notify({ pspCode: 'OVO', linkData: `?payId=PAY${code}&result=paid` })).toBe('');
  expect(await isPaid()).toBe(false);
  await get((onSuccess, onFailure) => Payment.getOVOPaymentPush({ payId: `PAY${code}`, onSuccess, onFailure }));
  expect(await isPaid()).toBe(true);
});

test('the bank programme’s offer needs a linked card, and an order paid by another card is rejected', async () => {
  const { bag, get, refusalOf, order, payAtGateway } = await shopper('tvyhk');
  const program = 'QX_HSBVP';
  const apply = (onSuccess: () => void, onFail: () => void) =>
    BankDay.applyBankDayPromotion({ bankDayUid: 'hsbc', onSuccess, onFail });
  expect(await refusalOf(apply)).toBe('E170011');

  const { token } = await get((d, f) => BankPromotion.requestPointroveCardPromotionOtp(program, d, f));
  await get((d, f) => BankPromotion.verifyPointroveCardPromotionOtp({ program, token, passphrase: '123456' }, d, f));
  const { url } = (await get((d, f) => BankPromotion.getBankPromotionLinkCard(program, d, f))).data;
  const card = { card: '5555555555554444', expiry: '12/39', cvc: '123' };
  const { data: answer } = await axios.post(url.replace('?', '/answer?'), card);
  const linked = Object.fromEntries(new URLSearchParams(decodeURIComponent(answer.url.split('info=')[1])));
  await get((d, f) => BankPromotion.postUpdatePointroveBindCardInfo(linked, d, f));
  const { amountToPay, entries } = await bag();
  await get((d, f) => Payment.setCreditCard({ paymentDetailsId: 'member-1-card-2' }, d, f));
  await get(apply);

  await get((d, f) => Payment.setCreditCard({ paymentDetailsId: 'member-1-card-1' }, d, f));
  expect(await refusalOf(apply)).toBe('E130012');
  expect(await refusalOf((d, f) => Payment.placeOrderCheckout({}, d, f))).toBe('E130012');
  await get((d, f) => Payment.setCreditCard({ paymentDetailsId: 'member-1-card-2' }, d, f));
  const { code: orderCode, amountToPay: charged } = await order();
  expect(charged.value).toBeCloseTo(amountToPay.value - entries[0].totalPrice.value * 0.08, 1);

  // That card has points too, which pay the order back once.
  await payAtGateway(orderCode, '5555555555554444');
  expect(await get((d, f) => CardPoints.cityPayWithPointIsFirstTimeUser({ orderCode }, d, f))).toEqual({
    isFirstTimeUser: true,
  });
  const askForCode = (mobileCountryCode: string) => (d: () => void, f: () => void) =>
    CardPoints.cityPayWithPointGetOtp({ orderCode, mobileCountryCode, mobile: '61234500' }, d, f);
  expect(await refusalOf(askForCode('86'))).toBe('E115019');
  await get(askForCode('852'));
  expect(await refusalOf((d, f) => CardPoints.cityPayWithPointVerifyOtp({ orderCode, otpCode: '000000' }, d, f))).toBe(
    'E170012',
  );
  await get((d, f) => CardPoints.cityPayWithPointVerifyOtp({ orderCode, otpCode: '123456' }, d, f));
  const limits = await get((d, f) => CardPoints.cityPayWithPointRedemptionInfo({ orderCode }, d, f));
  const redeem = (d: () => void, f: () => void) =>
    CardPoints.cityPayWithPointRedeem({ orderCode, transactionAmount: limits.minimumMoneyToRedeem }, d, f);
  expect(await get(redeem)).toMatchObject({ redeemedPoint: 250 });
  expect(await refusalOf(redeem)).toBe('E115023');
});

test('a one-click card is linked, listed, charged and removed', async () => {
  const { store, get, outcomeOf, chooseMode, order } = await shopper('tvytw', 'arun@example.com');
  const kit = (fields = {}) => ({ payload: JSON.stringify({ cardId: 'c1', ...fields }) });
  const cards = async () => (await get((d, f) => OneClick.getOneClickPayCards({}, d, f))).cards;
  await get((d, f) => OneClick.postOneClickPayInit('start', d, f));
  await get((d, f) => OneClick.postOneClickPayBindCard(kit({ cardNumber: '4242424242424242' }), d, f));
  await get((d, f) => OneClick.postOneClickPayResendOTP(kit(), d, f));
  await get((d, f) => OneClick.postOneClickPayVerifyOTP(kit({ otp: '123456' }), d, f));
  expect(await cards()).toEqual([]);
  const [known] = JSON.parse((await get((d, f) => OneClick.postOneClickPaySyncData(kit(), d, f))).payload).cards;
  await get((d, f) => OneClick.postOneClickPayUpdateCard({ token: known.cardId, cardNumber: known.cardNumber }, d, f));
  await get((d, f) => OneClick.postOneClickPaySetDefaultCard('c1', d, f));
  await cards();
  expect(store.getState().oneClickPayCard.tolvaryPayCardList?.cards).toMatchObject([{ token: 'c1', isDefault: true }]);

  await chooseMode('CathayBankFullOneClick');
  const { code: orderCode, amountToPay } = await order();
  const trade = { ...kit(), merchantTradeNo: `PAY${orderCode}`, orderCode };
  await get((d, f) => OneClick.postOneClickPayChargeApp(trade, d, f));
  const status = await get((d, f) =>
    OneClick.postOneClickPayChargeAppStatus({ ...trade, ...kit({ otp: '123456' }) }, d, f),
  );
  expect(status).toMatchObject({ statusCode: '200', amount: amountToPay.value, approvalCode: expect.any(String) });
  // An empty answer says nothing, but the order does.
  await testShop.failing({ match: 'POST */charge*', body: {}, times: 1 });
  expect(await get((d, f) => OneClick.postOneClickPayChargeApp(trade, d, f))).toMatchObject({ isPaid: true });

  await get((d, f) => OneClick.postOneClickPayRemoveCard({ ...kit(), cardId: 'c1' }, d, f));
  expect(await cards()).toEqual([]);
  await get((d, f) => OneClick.postOneClickBindCardAfterPayment({ orderCode }, d, f));
  expect(await cards()).toMatchObject([{ cardNumber: '424242******4242' }]);

  const isSet = async () => (await get((d, f) => OneClick.getOneClickPayIsTransactionPasswordSet({}, d, f))).isSet;
  await outcomeOf(OneClick.postOneClickPaySetTransactionPassword({ newPassword: '246810' }));
  expect(await isSet()).toBe(true);
  await outcomeOf(OneClick.postOneClickPayForgetTransactionPassword({ email: 'arun@example.com' }));
  expect(await isSet()).toBe(false);
  expect(await outcomeOf(OneClick.postOneClickPayValidateTransactionPassword())).toBe('SUCCESS');
  expect(await outcomeOf(OneClick.postOneClickPayVerifyOtherBankCard())).toBe('SUCCESS');
});

test('a member card is bought with a separate cart, and shows in the profile once it is paid', async () => {
  const { store, bag, get, refusalOf, chooseMode, order, payAtGateway } = await shopper('tvysg', 'dewi@example.com');
  const cart = await get((d, f) => Payment.postMemberCardForPurchase({}, d, f));
  await chooseMode('creditcard', cart.code);
  const { code: orderCode, amountToPay } = await order(cart.code);
  expect(amountToPay.value).toBe(4.9);
  const transfer = (d: () => void, f: () => void) => Payment.postMemberTransfer({ orderCode }, d, f);
  expect(await refusalOf(transfer)).toBe('E170007');

  await payAtGateway(orderCode, '4242424242424242');
  await get(transfer);
  const profile = UserSelectors.userProfile(store.getState());
  expect(profile?.loyaltyInformation?.cardType).toBe('Tolvary');
  expect(profile?.defaultAddress?.email).not.toContain('@');
  expect((await bag()).totalUnitCount).toBe(2);
  expect(await refusalOf((d, f) => Payment.postAddMemberCardPurchase({}, d, f))).toBe('E170030');
});

test('a second order of the member card replaces an unpaid one, and is rejected after a paid one', async () => {
  const { get, refusalOf, chooseMode, order, payAtGateway } = await shopper('tvysg', 'dewi@example.com');
  const openCart = (d: () => void, f: () => void) => Payment.postMemberCardForPurchase({}, d, f);
  const card = () => get((onSuccess, onFailure) => Payment.getMemberCardPurchase({ onSuccess, onFailure }));
  async function orderCard(): Promise<string> {
    const cart = await get(openCart);
    await chooseMode('creditcard', cart.code);
    return (await order(cart.code)).code;
  }
  const [left, paid] = [await orderCard(), await orderCard()];
  await payAtGateway(left, '4242424242424242');
  expect(await card()).toMatchObject({ isPurchasable: true });
  await payAtGateway(paid, '4242424242424242');
  expect(await card()).toMatchObject({ isPurchasable: false, orderCode: paid });
  const toBag = { code: 'MEMBERCARD', qty: 1 };
  expect([
    await refusalOf(openCart),
    await refusalOf((onSuccess, onFail) => CartActions.getCartsEntries({ ...toBag, onSuccess, onFail })),
  ]).toEqual(['E170030', 'E170030']);
});

test('of two attempts to top up, only the later one can be paid', async () => {
  const { look, get, chooseMode, payAtGateway } = await shopper('tvytw');
  const balance = async () => (await look('/users/current/eWallet/cards')).EPrepayCard.balance.value;
  async function topUp(): Promise<string> {
    const { code: memberCartId } = await get((d, f) => EPrepayCardActions.postEPrepayCardToCart(d, f));
    await chooseMode('creditcard', memberCartId);
    const order = { memberCartId, isRecharge: true, rechargeAmount: 400 };
    return (await get((d, f) => Payment.placeOrderCheckout(order, d, f))).code;
  }
  const before = await balance();
  for (const code of [await topUp(), await topUp()]) await payAtGateway(code, '4242424242424242');
  expect(await balance()).toBe(before + 400);
});

test('a recharge goes to the cart that it names', async () => {
  const { outcomeOf } = await shopper('tvytw');
  await outcomeOf(PrepaidcardRechargeActions.postPrepaidcardRecharge('tvyhk', 'other', 'current', 'FULL', 500));
  expect(await testShop.seen('/prepaidcard/')).toMatchObject([
    { path: '/api/v2/tvyhk/users/current/carts/other/prepaidcard/recharge', body: { amount: 500 }, status: 404 },
  ]);
});

test('an address is looked up and checked, and an order keeps it after it was deleted from the address book', async () => {
  const { look, get, refusalOf, chooseMode, order } = await shopper('tvyth');
  const { data: found } = await get((d, f) => AddressActions.getAddressSuggestions('market siam', undefined, d, f));
  const { placeId } = found.addresses[0];
  const { data: place } = await get((d, f) => AddressActions.getAddressPlaceDetails(placeId, found.sessionToken, d, f));
  const { postalCode, district } = place;
  expect(
    await get((onSuccess, onFailure) => AddressActions.getPrefilledAddress({ postalCode, onSuccess, onFailure })),
  ).toMatchObject({ district });

  const save = (mobileNumber: string) => (d: () => void, f: () => void) =>
    AddressActions.postAddresses(
      'FULL',
      { ...place, firstName: 'Mei', lastName: 'Lam', mobileNumber },
      undefined,
      d,
      f,
    );
  expect(await refusalOf(save('12'))).toBe('E170020');
  const { id } = await get(save('812345678'));
  await get((d, f) => AddressActions.putAddressDelivery(id, d, f));
  await chooseMode('COD');
  const { code, paymentUrl } = await order();
  expect(paymentUrl).toContain(`/orderConfirmation/${code}`);

  for (const one of (await look('/users/current/addresses')).addresses) {
    await get((d, f) => AddressActions.deleteAddressesAddressId('current', one.id, d, f));
  }
  expect((await look('/users/current/addresses')).addresses).toEqual([]);
  const { displayAddress1 } = (await look(`/users/current/orders/${code}`)).deliveryAddress;
  expect(place.addressLine1).toBe(`${displayAddress1}, ${place.district}`);
});
