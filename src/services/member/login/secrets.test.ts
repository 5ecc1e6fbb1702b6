import { socialBody } from '@test/requests/session';
import { testShop } from '@test/shop';
import { LogResponseHandler } from '@/network/log-response-handler';
import { vendorRecord } from '@/platform/vendor-record';
import { encodeCredentials } from '@/session/oauth';
import { BiometricActions } from '@/store/biometric/actions';
import { CartActions } from '@/store/cart/actions';
import type { AppAction } from '@/store/create-actions';
import { LoginActions } from '@/store/login/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { initialState as noOrders } from '@/store/order-review/slice';
import { OtpTokenActions } from '@/store/otp-token/actions';
import { persist } from '@/store/persistence';
import { ProfileActions } from '@/store/profile/actions';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const baseSiteId = 'tvyhk';
const nothing = () => undefined;
const signIn = (password: string) =>
  LoginActions.postGetTokenByUsernameAndPassword(encodeCredentials('mei@example.com', password));

async function enter() {
  const app = await testShop.enter();
  async function inTurn(...requests: AppAction[]) {
    for (const request of requests) {
      app.store.dispatch(request);
      await app.settled();
    }
  }
  return { ...app, inTurn };
}

test('no password, token or code is stored, logged or sent to a vendor', async () => {
  const { store, inTurn, ask } = await enter();
  let file = '';
  const disk = {
    read: async () => null,
    write: async (_name: string, text: string) => {
      file = text;
    },
  };
  const { restored, flush } = persist(store, disk, {});
  await restored;

  await inTurn(LoginActions.postForgottenpasswordtokens('email', 'mei@example.com'));
  const token = (await testShop.outbox())[0]?.link?.split('token=')[1];
  await inTurn(
    LoginActions.postResetpassword({ token: token ?? '', newPassword: 'Secret-one1' }),
    signIn('Secret-wrong'),
    signIn('Secret-one1'),
  );
  const { ok: deviceToken } = await ask((d, f) => BiometricActions.postLinkBiometric('phone-1', baseSiteId, d, f));
  await inTurn(
    MyAccountActions.putChangePassword('Secret-wrong', 'Secret-two2'),
    MyAccountActions.putChangePassword('Secret-one1', 'Secret-two2'),
    BiometricActions.postSignInBiometric('phone-1', { tvyhk: deviceToken }, baseSiteId),
    ProfileActions.getUsersUserId('current', 'FULL'),
    LoginActions.postSocialMedia('FACEBOOK', socialBody('facebook-mei')),
    ProfileActions.patchUsersUserId('current', { email: 'changed@example.com' }),
    OtpTokenActions.requestOtpToken('REGISTRATION', 'SMS', '61110000', nothing, nothing, '852', 'form'),
  );
  await flush();

  const bearers = (await testShop.seen('')).flatMap(({ headers }) => headers.authorization?.split(' ')[1] ?? []);
  expect(new Set(bearers).size).toBe(3);
  const otpToken = store.getState().otpToken.otpToken?.token;
  const secrets = ['Secret-', 'token-of-', token, deviceToken, otpToken, ...bearers];
  const logs = [await LogResponseHandler.getLogRequest(), await LogResponseHandler.getLogResponse()];
  const seen = file + JSON.stringify([logs, vendorRecord.of()]);
  expect(file).toContain('access_token_iv');
  expect(secrets.filter((secret) => !secret || seen.includes(secret))).toEqual([]);
  expect(file).not.toContain('@example.com');
});

test.each<[string, () => AppAction[], object[]]>([
  ['a logout', () => [LoginActions.customerLogoutApi(), LoginActions.deleteLogout()], []],
  ['a forced one', () => [ProfileActions.getUserCustomerGroups()], [{ match: '*/customergroups', status: 401 }]],
  [
    'a forced one that reaches no server',
    () => [ProfileActions.getUserCustomerGroups()],
    [
      { match: '*/customergroups', status: 401 },
      { match: '*', drop: true },
    ],
  ],
])('after %s no slice contains any member data', async (_way, leave, faults) => {
  const { store, inTurn } = await enter();
  await inTurn(
    signIn('Shopping1'),
    LoginActions.getUserAllInfo({}),
    LoginActions.getUserHashedId(),
    CartActions.getCartsEntries({ code: '400020', qty: 1 }),
    CartActions.getAllCarts(),
    MyAccountActions.getLoyaltyAttributes(),
    MyAccountActions.getMembercarts('current', 'FULL'),
  );
  const traces = ['"Mei', 'member-1', '993200001001', '61234500', 'Garden Road', '400020', 'FREESHIP', 'pointsBalance'];
  const found = () => traces.filter((trace) => JSON.stringify(store.getState()).includes(trace));
  expect(found()).toEqual(traces);
  expect(store.getState().orderReview).not.toEqual(noOrders);

  await testShop.failing(...(faults as { match: string }[]));
  await inTurn(...leave());
  expect(found()).toEqual([]);
  expect(store.getState().orderReview).toEqual(noOrders);
});
