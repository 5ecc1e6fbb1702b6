import type { AppAction } from '@/store/create-actions';

const mockSent: AppAction[] = [];
let mockRefused = '';
let mockMember: object | null = null;

jest.mock('../store', () => ({
  store: {
    getState: () => ({ store: { region: 'tvyhk' }, user: { user: { tvyhk: mockMember } } }),
    dispatch(action: AppAction) {
      mockSent.push(action);
      const [onSuccess, onFailure] = Object.values(action).filter((value) => typeof value === 'function');
      if (action.type === mockRefused) onFailure(Object.assign(new Error('secret'), { code: 'REFUSED' }));
      else onSuccess?.('secret');
    },
  },
}));
jest.mock('@/config/business-unit/bu-config-flags', () => ({
  BuConfigFlags: { isAutoLoginFromJ6ToR7Enabled: () => true },
}));
jest.mock('@/analytics/fa-tracker', () => ({ FaTracker: { logEventAutoLogFromApp2ToApp3: jest.fn() } }));
jest.mock('@/platform/device-id', () => ({ deviceId: async () => 'phone' }));

const exchange = 'GET_AUTH_TOKEN_BY_APP2_TOKEN';
const signedIn = [exchange, 'SET_USER_REMEMBER_ME'];
const link = 'POST_LINK_BIOMETRIC';

beforeEach(() => {
  // The sign-in is tried once for each run of the app, so each case loads the modules again.
  jest.resetModules();
  mockSent.length = 0;
  mockRefused = '';
  mockMember = null;
});

/** Starts the app on a phone where its previous version has stored this. Resolves with whether that is kept. */
async function startAfter(record: object): Promise<boolean> {
  const secureStore = require('expo-secure-store');
  await secureStore.setItemAsync('APP2_LOGIN', JSON.stringify(record));
  require('@/store/current-store').currentStore.keep(require('../store').store);
  await require('./previous-sign-in').signInFromPreviousApp();
  return Boolean(await secureStore.getItemAsync('APP2_LOGIN'));
}

test.each([
  ['no token', { xToken: '' }, '', [], true],
  ['a refused token', { xToken: 'secret' }, exchange, [exchange], true],
  ['a token', { xToken: 'secret' }, '', signedIn, false],
  ['a refused finger', { xToken: 'secret', enableTouchId: true }, link, [...signedIn, link], false],
  [
    'token and finger',
    { xToken: 'secret', enableTouchId: true },
    '',
    [...signedIn, link, 'SET_DEVICE_TOKEN', 'SET_SHOULD_USE_BIOMETRIC'],
    false,
  ],
])('the previous app version has stored %s', async (_, record, refused, requests, isKept) => {
  mockRefused = refused;
  expect(await startAfter(record)).toBe(isKept);
  expect(mockSent.map(({ type }) => type)).toEqual(requests);
  const events = require('@/analytics/fa-tracker').FaTracker.logEventAutoLogFromApp2ToApp3.mock.calls;
  expect(JSON.stringify(events)).not.toContain('secret');
  expect(events.at(-1)[0].error?.code).toBe(refused ? 'REFUSED' : undefined);
});

test('nobody takes the place of a member who has signed in since', async () => {
  mockMember = { signedInAt: 1 };
  expect(await startAfter({ xToken: 'secret' })).toBe(false);
  expect(mockSent).toEqual([]);
});
