import { fakeStore } from '@test/fake-store';
import { NavigationService } from '@/navigation/navigation-service';
import { currentStore } from '@/store/current-store';
import { signInLinks } from './sign-in-links';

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
  expect(navigate.mock.calls.slice(-2)).toEqual([
    ['Login', params],
    ['Registers', params],
  ]);
});
