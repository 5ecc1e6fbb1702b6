/*
 * Checks which page the sign-in links open, with which params, and whether they push or navigate.
 * NavigationService is spied on, so each test calls open on a link and reads the recorded calls.
 */
import { fakeStore } from '@test/fake-store';
import { NavigationService } from '@/navigation/navigation-service';
import { currentStore } from '@/store/current-store';
import { signInLinks } from './sign-in-links';

// The last name is one that every plain object inherits, so a lookup by key would wrongly find it.
test.each([
  ['Account', { screenName: 'Account' }],
  ['GoGreenWebView', { screenName: 'GoGreenWebView' }],
  ['', {}],
  ['CheckoutThankyou', {}],
  ['constructor', {}],
])('a link to the sign-in that names "%s" passes on %j', (name, params) => {
  currentStore.keep(fakeStore({ store: { region: 'tvysg' } }));
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation(() => undefined);
  for (const { token, open } of signInLinks) if (token !== 'REGI') open(name, {}, {});
  // Earlier cases may have left calls on the same spy, so only the last two count: LOGIN, then
  // SIGNUP.
  expect(navigate.mock.calls.slice(-2)).toEqual([
    ['Login', params],
    ['Registers', params],
  ]);
});

test.each([
  ['SignUp', 'push'],
  ['Registers', 'navigate'],
] as const)('a link from outside leaves the page %s as it is', (front, how) => {
  jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue(front);
  const open = jest
    .spyOn(NavigationService, how)
    .mockReset()
    .mockImplementation(() => undefined);
  signInLinks.find(({ token }) => token === 'SIGNUP')?.open('', {}, { isFromOutside: true });
  expect(open.mock.calls).toEqual([['Registers', {}]]);
});
