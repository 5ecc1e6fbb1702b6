import { inMarket } from '@test/in-market';
import { recordingStore } from '@test/recording-store';
import { NavigationService } from '@/navigation/navigation-service';
import { vendorRecord } from '@/platform/vendor-record';
import type { AppAction } from '@/store/create-actions';
import type { PaymentFuncParameters } from '../../types';
import { walletFlows } from './phone-wallets';
import { initAndroidpayData, initApplepayData, modeOfNetwork } from './wallet-requests';

jest.mock('@/basics/retry-delays', () => ({ retryDelays: [0, 0, 0, 0] }));

const topUp: PaymentFuncParameters = {
  isApplePay: true,
  cartData: { code: 'C1', amountToPay: { value: 1 } },
  orderPayload: { rechargeAmount: '500' },
  terms: '',
  paymentModelList: ['CyberSourceAmex', 'AndroidPayVisa', 'creditcard', 'CyberSourceVisa'].map((code) => ({ code })),
};

test.each([
  [true, 'ChinaUnionPay', 'CyberSourceUnionPay'],
  [true, 'MasterCard', 'CyberSourceMaster'],
  [true, 'JCB', 'CyberSourceVisa'],
  [false, 'AMEX', 'AndroidPayAmex'],
  [false, 'unionpay', 'AndroidPayVisa'],
])('Apple Pay %s: a card of %s pays as %s', (isApplePay, network, mode) => {
  expect(modeOfNetwork(isApplePay, network)).toBe(mode);
});

test('both sheets show the offered networks and the amount of a top-up', () => {
  recordingStore();
  expect(initApplepayData(topUp)).toMatchObject({
    supportedNetworks: ['amex', 'visa'],
    paymentSummaryItems: [{ amount: '500' }],
  });
  expect(initAndroidpayData(topUp)).toMatchObject({
    cardPaymentMethod: { allowedCardNetworks: ['VISA'] },
    transaction: { totalPrice: '500' },
  });
});

test.each([
  [118.9, '118.90'],
  [120, '120'],
])('an amount of %p has two decimals or none', (value, text) => {
  recordingStore();
  const bag = { ...topUp, cartData: { amountToPay: { value } }, orderPayload: {} };
  expect(initAndroidpayData(bag).transaction.totalPrice).toBe(text);
});

const patacas = { amountToPay: { value: 1, currencyIso: 'MOP' } };

test.each([
  ['tvyhk', topUp.cartData, { countryCode: 'HK', currencyCode: 'HKD', paymentSummaryItems: [{ label: 'TolvarHK' }] }],
  ['tvyhk', patacas, { countryCode: 'HK', currencyCode: 'MOP' }],
  ['tvysg', topUp.cartData, { countryCode: 'SG', currencyCode: 'SGD', paymentSummaryItems: [{ label: 'TolvarSG' }] }],
])("Apple's sheet names currency and merchant of the chosen market: %s, %j", (market, cartData, expected) => {
  inMarket(market);
  expect(initApplepayData({ ...topUp, cartData })).toMatchObject(expected);
});

const refuse = ({ payload }: AppAction) => payload.onFailure({ error: { response: { status: 400 } } });
/** Without an address that names the result. */
const accept = ({ payload }: AppAction) => payload.onSuccess({}, {});
const paid = ({ payload }: AppAction) => payload.onSuccess();
const unpaid = ({ payload }: AppAction) => payload.onFailure();
const lost = ({ onEnd }: AppAction) => onEnd();

test.each([
  ['refused', 'paid', refuse, paid, 'success', { checkoutOrderNumber: '7' }],
  ['refused', 'not paid', refuse, unpaid, 'fail', { orderNumber: '7' }],
  ['refused', 'not known', refuse, lost, 'fail', { unconfirmedOrderNumber: '7' }],
  ['accepted', 'not paid yet', accept, unpaid, 'fail', { unconfirmedOrderNumber: '7' }],
])('after a notification that is %s, the order decides: %s', async (_, _isPaid, notified, answer, status, params) => {
  const store = recordingStore();
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const request = async (type: string) => {
    await new Promise((resolve) => setTimeout(resolve));
    return store.last(type);
  };
  vendorRecord.clear();
  const payment = walletFlows[0]?.start(topUp);
  (await request('SET_PAYMENT_MODES')).onSuccess();
  (await request('PLACE_ORDER_CHECKOUT')).onSuccess({ code: '7' });
  notified(await request('POST_NOTIFY_FROM_PAYMENT'));
  for (let attempt = 0; attempt < 4; attempt += 1) answer(await request('GET_ORDER_PAY_SUCCESS'));
  await payment;
  expect(navigate).toHaveBeenLastCalledWith('CheckoutThankyou', params);
  expect(vendorRecord.of('applePay').slice(1)).toMatchObject([{ operation: 'complete', values: [status] }]);
});
