import { recordingStore } from '@test/recording-store';
import { DeepLink } from '@/navigation/deep-link';
import { NavigationService } from '@/navigation/navigation-service';
import { AfterSignIn, GO_GREEN_KEY, specialHandleCheckLoginFlow } from '@/navigation/sign-in';
import { LocalStorage } from '@/store/local-storage';
import type { UserState } from '@/store/login/slice';
import type { SignInParams } from '../routes';
import { finishLoginRegisterFlowHandle as finish } from './finish-step';

const stateOf = (names: string[]) => ({ routes: names.map((name) => ({ name })) });
const links = jest.spyOn(DeepLink, 'follow').mockResolvedValue({ isDeeplink: true });
let stack: string[];
let steps: string[];

/** A member of that group has just signed in over a product's page. */
function signIn(group = 'member', user: Partial<UserState> = {}) {
  stack = ['Main', 'ProductDetailPage', 'Registers', 'Login'];
  steps = [];
  recordingStore({
    store: { region: 'tvymy' },
    user: {
      user: { tvymy: {} },
      userProfile: { tvymy: { userGroups: [{ uid: group }] } },
      screenState: { name: 'ProductDetailPage' },
      screenParams: {},
      ...user,
    },
  });
}

beforeAll(() => {
  jest.useFakeTimers();
  const note = (step: string) => (name: string, params?: object) =>
    steps.push([step, name, JSON.stringify(params)].join(' ').trim()) > 0;
  Object.assign(NavigationService, {
    navigationRef: { current: { getRootState: () => stateOf(stack) } },
    currentRouteName: () => stack.at(-1),
    navigate: note('navigate'),
    push: note('push'),
    pushNamed: note('push'),
    pop: (count: number) => stack.splice(-count),
    popToTop: () => stack.splice(1),
    reset: () => stack.splice(1) && steps.push('reset'),
  });
});

type Case = [screenName: string | undefined, params: SignInParams, left: number, steps: string[]];
test.each<Case>([
  [undefined, {}, 2, []],
  ['undefined', {}, 2, []],
  ['ProductDetailPage', {}, 2, ['navigate ProductDetailPage']],
  ['Cart', {}, 1, ['navigate Cart {"signIn":false}']],
  [
    'Home',
    { pdp_productCode: 'BP_7', pdp_variantCode: '7' },
    1,
    ['navigate Home {"signIn":false}', 'push ProductDetailPage {"productCode":"BP_7","variantCode":"7"}'],
  ],
  ['Cart', { isConfirmRedeem: true }, 2, ['navigate ECouponMain']],
  ['Cart', { isSkinAnalyzer: true }, 2, ['navigate SkinAnalyzerPage']],
  ['DeepLink', {}, 2, ['navigate orvelleCardQRCodePage']],
  ['Inbox', { hasPayload: true, payload: { id: 7 } }, 2, ['push Inbox {"id":7}']],
  ['RedemptionCentreHome', {}, 2, ['push RedemptionCentreHome {}']],
  ['PdpWriteReviewPage', {}, 2, []],
])('%s with %j', (screenName, params, left, expected) => {
  signIn();
  finish(screenName, params);
  expect([stack.length, steps]).toEqual([left, expected]);
});

test.each([
  ['Account', { afterLoginToPage: 'Cart' }, ['navigate Cart']],
  ['LoginFromGlowscanResultPage', { afterLoginToPage: 'Result' }, ['push Result {"updateResult":true}']],
  ['Home', { afterLoginToPage: 'GlowscanResultPage' }, ['push GlowscanResultPage {"updateResult":true}']],
  [undefined, { screenParams: null }, ['reset']],
])('%s after %j', (screenName, user, expected) => {
  signIn('member', user);
  finish(screenName);
  expect([stack, steps]).toEqual([['Main'], expected]);
});

test.each(['ProductDetailPage', 'PdpWriteReviewPage'])(
  '%s leads back to the product where the sign-in began, also when that was closed in the meantime',
  (screenName) => {
    signIn('member', { screenParams: { productCode: 'BP_7' } });
    stack = ['Main', 'Login_HK'];
    finish(screenName);
    expect([stack, steps]).toEqual([['Main'], ['push ProductDetailPage {"productCode":"BP_7"}']]);
  },
);

test('a page requested after one sign-in is not opened after the next', () => {
  signIn('member', { afterLoginToPage: 'Result' });
  finish('LoginFromGlowscanResultPage');
  stack.push('Login');
  finish('Account');
  expect(steps).toEqual(['push Result {"updateResult":true}', 'navigate Account {"signIn":false}']);
});

test('a member without a card returns, and then follows the link to the rewards', async () => {
  signIn('eshopper');
  links.mockClear();
  await LocalStorage.saveItem(GO_GREEN_KEY, '1');
  finish('RedemptionCentreHome');
  await jest.advanceTimersByTimeAsync(100);
  expect(steps).toEqual([]);
  expect(new Set(links.mock.calls.map(([link]) => link))).toEqual(new Set(['GO_GREEN_WEBVIEW', 'REDEMPTIONMAIN']));
});

test('waiting steps run once, even if one of them completes a sign-in itself', () => {
  signIn();
  const resume = jest.fn(() => finish('Home'));
  AfterSignIn.resume = resume;
  finish(undefined);
  jest.advanceTimersByTime(2000);
  expect(resume).toHaveBeenCalledTimes(1);
});

test.each([
  [['Main', 'Login'], true],
  [['Main', 'Registers', 'ForgetPasswordPage'], true],
  [['Main'], false],
])('a guest who continues to %j keeps the waiting steps: %s', (now, isKept) => {
  signIn('', { user: {} });
  AfterSignIn.resume = jest.fn();
  specialHandleCheckLoginFlow(stateOf(['Main', 'Registers']), stateOf(now));
  expect(AfterSignIn.resume !== null).toBe(isKept);
});
