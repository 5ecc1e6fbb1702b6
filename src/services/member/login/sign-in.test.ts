import { socialBody } from '@test/requests/session';
import { testShop } from '@test/shop';
import { setItemAsync } from 'expo-secure-store';
import { requestOwner } from '@/network/request-owner';
import { readPreviousLogin } from '@/platform/previous-login';
import { MemberSession } from '@/session/member-session';
import { encodeCredentials } from '@/session/oauth';
import { BiometricActions } from '@/store/biometric/actions';
import { CartActions } from '@/store/cart/actions';
import { CartSelectors } from '@/store/cart-selectors';
import { LoginActions } from '@/store/login/actions';
import { MyAccountActions } from '@/store/my-account/actions';
import { loginError } from './login-error';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

const baseSiteId = 'tvyhk';

async function guest(market = baseSiteId) {
  const app = await testShop.enter({ market });
  const signIn = (name: string, password = 'Shopping1') =>
    app.ask((done, failed: (refusal: unknown) => void) =>
      LoginActions.postGetTokenByUsernameAndPassword(encodeCredentials(name, password), done, (...refusal) =>
        failed(refusal),
      ),
    );
  const loadSession = async () => {
    const outcome = await app.ask((d, f) => LoginActions.getUserAllInfo({ skipGetUsersUserId: true }, d, f));
    await app.settled();
    return outcome;
  };
  const fillBag = async () => {
    app.store.dispatch(CartActions.getAllCarts());
    await app.settled();
    app.store.dispatch(CartActions.getCartsEntries({ code: '400020', qty: 2 }));
    await app.settled();
    app.store.dispatch(CartActions.getAllCarts());
    await app.settled();
  };
  const units = () => CartSelectors.getCartResponse(app.store.getState()).totalUnitCount;
  return { ...app, signIn, loadSession, fillBag, units };
}

describe('by password', () => {
  test.each([
    ['tvyhk', '+852-61234500', 'Mei Lam'],
    ['tvyth', 'ARUN@example.com', 'Arun Chai'],
    ['tvyvn', 'dewi@example.com', 'Dewi Putri'],
  ])('in %s as %s', async (market, name, expected) => {
    const { signIn, loadSession, store } = await guest(market);
    await signIn(name);
    expect(await loadSession()).toMatchObject({ ok: { response: '200' } });
    expect(store.getState().profile.userWsDTO?.name).toBe(expected);
    // The middleware needs to know every account, also one without a card.
    expect(await testShop.seen('/profileImage/list')).toMatchObject([{ status: 200 }]);
  });

  test('forgets who was signed in to the previous generation of the app', async () => {
    await setItemAsync('APP2_LOGIN', '{"xToken":"member-2"}');
    const { signIn } = await guest();
    await signIn('nobody@example.com');
    expect(await readPreviousLogin()).toBeDefined();
    await signIn('mei@example.com');
    expect(await readPreviousLogin()).toBeUndefined();
  });

  test('over another member, of whom nothing stays', async () => {
    const { signIn, loadSession, fillBag, units, store } = await guest();
    await signIn('arun@example.com');
    await loadSession();
    await fillBag();
    expect(units()).toBe(2);
    await signIn('mei@example.com');
    await loadSession();
    expect(store.getState().profile.userWsDTO?.name).toBe('Mei Lam');
    expect(MemberSession.getUserProfile()?.name).toBe('Mei Lam');
    expect(units()).toBe(0);
  });

  test.each(['A=b+c 1234', ' 100%41%Pass ', "密碼 It's 1234"])('%j can be set and signs in', async (password) => {
    const { signIn, ask, settled } = await guest();
    await signIn('mei@example.com');
    expect(await ask((d, f) => MyAccountActions.putChangePassword('Shopping1', password, d, f))).toHaveProperty('ok');
    expect(await signIn('mei@example.com', password)).toHaveProperty('ok');
    expect(await ask((d, f) => MyAccountActions.putChangePassword(password, 'Shopping2', d, f))).toHaveProperty('ok');
    await settled();
  });

  test('wrong attempts are counted down, and then even the right password is rejected', async () => {
    const { signIn } = await guest();
    const refusals = [];
    for (const password of ['a', 'b', 'c', 'd', 'e', 'Shopping1'])
      refusals.push((await signIn('mei@example.com', password)).failed);
    expect(refusals.slice(1)).toEqual([
      ['login.400.bad.credentials', ['']],
      ['login.400.attempt.locked', ['2']],
      ['login.400.attempt.locked', ['1']],
      ['login.400.user.is.disabled.with.time', ['30']],
      ['login.400.user.is.disabled.with.time', ['30']],
    ]);
    expect(MemberSession.isLogin()).toBe(false);
  });

  test.each([
    ['disabled@example.com', 'login.400.user.is.disabled'],
    ['expired@example.com', 'login.400.member.card.status.invalid'],
    ['lastname@example.com', 'Invalid Lastname'],
    ['+86-61234500', 'login.400.bad.credentials'],
  ])('%s is rejected', async (name, code) => {
    expect(await (await guest()).signIn(name)).toEqual({ failed: [code, ['']] });
  });

  test.each([
    [undefined, 'general_default_error_message'],
    [{ status: 401, data: {} }, 'login.400.bad.credentials'],
    [{ status: 401, data: { error_description: 'Bad client' } }, 'login.401'],
    [{ status: 403, data: { error_description: 'disabled|5' } }, 'login.403'],
    [{ status: 403, data: '<!DOCTYPE html><title>Forbidden</title>' }, 'general_default_error_message'],
    [{ status: 500, data: { error_description: 'disabled|5' } }, 'general_default_error_message'],
  ])('other failures have no parameters: %j', (reply, code) => {
    expect(loginError(reply)).toEqual([code, []]);
  });

  test('a lost card ends the sign-in, and the guest keeps their bag', async () => {
    const { signIn, loadSession, fillBag, units } = await guest();
    await fillBag();
    await signIn('lost@example.com');
    expect(await loadSession()).toEqual({ failed: 'login.200.card.lost' });
    expect([MemberSession.isLogin(), MemberSession.getUserProfile(), units()]).toEqual([false, null, 2]);
  });

  test('a temporary customer loads no account, gets the form to fill in, and keeps the guest’s bag', async () => {
    const { signIn, ask, store, actions, fillBag, units, settled } = await guest();
    await fillBag();
    expect((await signIn('bind@example.com')).ok.tempCustomer).toBe(true);
    expect((await ask(LoginActions.getTempCustomerProfile)).ok.loginResultType).toBe('QX1_BIND_CARD');
    // A link may open a product over the form. What is added there joins the guest's bag.
    await fillBag();
    expect([MemberSession.isLogin(), units()]).toEqual([false, 4]);
    store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
    store.dispatch(LoginActions.clearUserAllInfo({ baseSiteId, skipCreateCart: true }));
    await settled();
    expect(actions.map(({ type }) => type)).not.toContain('MY_ACCOUNT_INIT');
    expect(units()).toBe(4);
  });
});

test.each([
  ['facebook-mei', {}, 'Mei Lam'],
  ['facebook-arun', {}, { existEmail: true, socialMediaUser: { email: 'arun@example.com' } }],
  [
    'facebook-arun',
    { allowLinkAccount: true, linkAccountUsername: 'arun@example.com', linkAccountPassword: 'Shopping1' },
    'Arun Chai',
  ],
  ['facebook-nina', {}, { existEmail: false, existCustomer: false }],
  ['facebook-nina', { allowAutoCreate: true }, 'Nina Reyes'],
  ['apple-arun', {}, { existEmail: true }],
  ['apple-nina', { autoCreateFirstName: 'Ni' }, 'Ni Reyes'],
])('the social identity %s with %j', async (userId, more, expected) => {
  const { ask, loadSession, actions } = await guest();
  const type = userId.startsWith('apple') ? 'APPLE' : 'FACEBOOK';
  const { ok } = await ask((d, f) => LoginActions.postSocialMedia(type, socialBody(userId, more), d, f));
  if (typeof expected === 'string') {
    await loadSession();
    expect([MemberSession.getUserName(), await testShop.seen('/oauth/token')]).toEqual([expected, []]);
  } else {
    expect([ok.response.data, MemberSession.isLogin()]).toMatchObject([expected, false]);
    expect(actions.some((action) => action.type === 'POST_SOCIAL_MEDIA_SUCCESS')).toBe(type === 'FACEBOOK');
  }
});

test('linking a social identity renews the tokens of a sign-in, and starts no new one', async () => {
  const { ask, store, signIn, settled } = await guest();
  await signIn('mei@example.com');
  await settled();
  store.dispatch(LoginActions.setUserRememberMe(false, baseSiteId));
  const known = () => [requestOwner(), MemberSession.getUser()?.rememberMe];
  const [before, token] = [known(), MemberSession.getUser()?.access_token];
  await ask((d, f) => LoginActions.postSocialMedia('Link-FACEBOOK', socialBody('facebook-mei'), d, f));
  expect(known()).toEqual(before);
  expect(MemberSession.getUser()?.access_token).not.toBe(token);
});

test('Apple’s tokens sign in without the flag that Facebook’s need, and a forged token is rejected', async () => {
  const { ask } = await guest();
  const signIn = (more = {}) =>
    ask((d, f) => LoginActions.postSocialMedia('APPLE', socialBody('apple-dewi', more), d, f));
  expect(await signIn({ authorizationCode: 'forged' })).toHaveProperty('failed');
  await testShop.failing({ match: '*/socialMedia/login', body: { access_token: 'a', refresh_token: 'r' } });
  await signIn();
  expect(MemberSession.isLogin()).toBe(true);
});

test('a linked phone signs its member in after a logout, until it is unlinked', async () => {
  const { ask, settled, signIn } = await guest();
  await signIn('mei@example.com');
  const { ok: token } = await ask((d, f) => BiometricActions.postLinkBiometric('phone-1', baseSiteId, d, f));
  const byFinger = (phone: string) =>
    ask((d, f) => BiometricActions.postSignInBiometric(phone, { tvyhk: token, tvysg: 'other' }, baseSiteId, d, f));
  await ask((d, f) => LoginActions.deleteLogout({}, d, f));
  await settled();

  expect([await byFinger('phone-2'), MemberSession.isLogin()]).toMatchObject([{ failed: {} }, false]);
  expect([await byFinger('phone-1'), MemberSession.isLogin()]).toMatchObject([{ ok: {} }, true]);
  await ask((d, f) => BiometricActions.postUnlinkBiometric('phone-1', baseSiteId, d, f));
  expect(await byFinger('phone-1')).toHaveProperty('failed');
});

test('a slow logout does not sign out the next member', async () => {
  const { store, signIn, loadSession, ask, settled } = await guest();
  await signIn('mei@example.com');
  await loadSession();
  const letThrough = testShop.holdBack('/oauth/token');
  store.dispatch(LoginActions.deleteLogout());
  await testShop.whenHeld();
  store.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId }));
  await signIn('arun@example.com');
  await ask((d, f) => LoginActions.getUserAllInfo({ skipGetUsersUserId: true }, d, f));
  letThrough();
  await settled();
  expect([MemberSession.isLogin(), store.getState().profile.userWsDTO?.name]).toEqual([true, 'Arun Chai']);
});
