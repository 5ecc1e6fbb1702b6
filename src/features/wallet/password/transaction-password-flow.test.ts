import { testShop } from '@test/shop';
import { Dialogs } from '@/alerts/dialogs';
import { Toast } from '@/alerts/toast';
import { BiometricHelper } from '@/features/login';
import { NavigationService } from '@/navigation/navigation-service';
import { BiometricActions } from '@/store/biometric/actions';
import { TransactionPasswordActions } from '@/store/transaction-password/actions';
import { pageInFront } from '@/store/under-overlay';
import * as page from './ask-on-page';
import { askOnSheet, offerSheet } from './ask-on-sheet';
import { TransactionPasswordFlow as Flow } from './transaction-password-flow';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
afterEach(() => jest.restoreAllMocks());

/** Mei has a password and a prepaid card; Arun has neither. */
async function member(name: 'mei' | 'arun', { usesBiometrics = false, types = '135790' } = {}) {
  const { store } = await testShop.enter({ market: 'tvytw', member: true, email: `${name}@example.com` });
  store.dispatch(BiometricActions.setSupportBiometric(true));
  store.dispatch(BiometricActions.setShouldUseBiometric(usesBiometrics, 'tvytw'));
  return {
    store,
    asked: jest.spyOn(page, 'askOnPage').mockResolvedValue(types),
    recognise: jest.spyOn(BiometricHelper, 'authenticateApp').mockResolvedValue(true),
    told: jest.spyOn(Dialogs, 'showApiError').mockImplementation(() => {}),
    pushed: jest.spyOn(NavigationService, 'push').mockImplementation(() => {}),
    paying: { type: Flow.TYPE_CHECKOUT_TOLVARYPAY, isFullScreen: true, onSuccess: jest.fn(), onCancel: jest.fn() },
  };
}

test('face recognition replaces the password, and the sign-in keeps the new token', async () => {
  const { store, asked, paying } = await member('mei', { usesBiometrics: true });
  await Flow.transactionPassword(paying);
  const deviceToken = store.getState().biometric.deviceToken.tvytw;
  expect(deviceToken).toBeTruthy();
  expect(paying.onSuccess.mock.calls).toEqual([[{ deviceId: expect.any(String), deviceToken }]]);
  expect(asked).not.toHaveBeenCalled();
});

test('a reload of the account, which also loads the state of the password, leaves no caller without a result', async () => {
  const { store, paying } = await member('mei');
  const flow = Flow.transactionPassword(paying);
  store.dispatch(TransactionPasswordActions.getCheckTransactionPasswordIsSet());
  await flow;
  expect(paying.onSuccess).toHaveBeenCalledTimes(1);
});

test('a member without a password can set one, also when that reload of the account fails meanwhile', async () => {
  const { store, asked, told, paying } = await member('arun');
  await testShop.failing({ match: 'GET */transactionPassword', status: 500, times: 1 });
  store.dispatch(TransactionPasswordActions.getCheckTransactionPasswordIsSet());
  await Flow.transactionPassword(paying);
  expect(asked.mock.calls.map(([route]) => route)).toEqual(['TolvarypayPasscodeSetupPage']);
  expect(told).not.toHaveBeenCalled();
});

test.each([
  ['the face is not recognised', false, true],
  ['the prompt is closed', undefined, true],
  ['the caller wants the password itself', true, false],
])('the password is required when %s', async (_, recognition, isEnableBiometric) => {
  const { recognise, paying } = await member('mei', { usesBiometrics: true });
  recognise.mockResolvedValue(recognition);
  await Flow.transactionPassword({ ...paying, isEnableBiometric });
  expect(paying.onSuccess.mock.calls).toEqual([[{ password: '135790' }]]);
});

test("face recognition that signs in another member of the phone is rejected, and that member's link is kept", async () => {
  const { store, recognise, paying } = await member('mei', { usesBiometrics: true });
  store.dispatch(BiometricActions.setDeviceToken('of-arun', 'tvytw', { uid: 'arun' }));
  await Flow.transactionPassword(paying);
  expect(paying.onSuccess.mock.calls).toEqual([[{ password: '135790' }]]);
  expect([recognise.mock.calls.length, store.getState().biometric.deviceToken.tvytw]).toEqual([0, 'of-arun']);
});

test.each([
  ['the check gets no answer', { match: 'GET */transactionPassword', drop: true }],
  ['the backend refuses the phone', { match: 'POST */transactionPassword/validate', status: 400 }],
])('the flow ends with a message when %s', async (_, fault) => {
  const { asked, told, paying } = await member('mei', { usesBiometrics: true });
  await testShop.failing(fault);
  await Flow.transactionPassword(paying);
  expect([asked, paying.onSuccess, told, paying.onCancel].map(({ mock }) => mock.calls.length)).toEqual([0, 0, 1, 1]);
});

test.each([false, true])('a pay code is loaded with the proof just given (biometrics: %p)', async (usesBiometrics) => {
  const { pushed } = await member('mei', { usesBiometrics });
  const id = '6280000000000001';
  await Flow.transactionPassword({ type: Flow.TYPE_EGIFT_QRCODE, id, cardFace: 'face', isFullScreen: true });
  const params = expect.objectContaining({ giftCardId: id, cardFace: 'face', giftCardCode: expect.any(String) });
  expect(pushed.mock.calls).toEqual([['EgiftBarcode', params]]);
});

test.each([
  ['during the check of the password ends the flow', Flow.TYPE_PREPAID_ACTIVE, 'transactionPassword', 0],
  ['drops the pay code', Flow.TYPE_EGIFT_QRCODE, 'payCode', 0],
  ['lets a toast tell that the card is active', Flow.TYPE_PREPAID_ACTIVE, 'ePrepayCard', 1],
])('leaving the page %s', async (_, type, path, toasts) => {
  const { pushed } = await member('mei');
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  const letThrough = testShop.holdBack(path);
  const flow = Flow.transactionPassword({ type, id: '6280000000000001', isFullScreen: true });
  await testShop.whenHeld();
  jest.spyOn(pageInFront, 'key').mockReturnValue('another');
  letThrough();
  await flow;
  expect([pushed, toast].map(({ mock }) => mock.calls.length)).toEqual([0, toasts]);
});

test('a rejected pay code shows an error', async () => {
  const { pushed, told } = await member('mei');
  await Flow.transactionPassword({ type: Flow.TYPE_EGIFT_QRCODE, id: 'unknown', isFullScreen: true });
  expect([pushed, told].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
});

test.each([
  ['mei', []],
  ['arun', ['TolvarypayPasscodeSetupPage']],
] as const)('skipping the entry still requires an existing password (%s)', async (name, pages) => {
  const { asked, paying } = await member(name);
  await Flow.transactionPassword({ ...paying, type: Flow.TYPE_EGIFT_ACTIVE, skipEnterPW: true });
  expect(asked.mock.calls.map(([route]) => route)).toEqual(pages);
  expect(paying.onSuccess).toHaveBeenCalledTimes(1);
});

test('a password that is accepted after its sheet has closed is ignored', async () => {
  const show = jest.fn();
  const withdraw = offerSheet(show);
  const first = askOnSheet();
  const [{ answer: late }] = show.mock.lastCall;
  const second = askOnSheet();
  late('135790');
  withdraw();
  expect(await Promise.all([first, second, askOnSheet()])).toEqual([undefined, undefined, undefined]);
});
