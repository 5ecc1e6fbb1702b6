/*
 * Follows a Facebook sign-in that cannot finish at once, from its first answer through the page it
 * opens to the signed-in member. The real function runs against the test shop, while push is
 * replaced by a spy. The recorded route name and params are then used to render the page, so the
 * test also proves that rememberMe survives the handover.
 */
import { screenProps } from '@test/screen-props';
import { testShop } from '@test/shop';
import { act, configure, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { I18n } from '@/config/language/i18n';
import RegisterFB from '@/features/registration/screens/RegisterFB';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberSession } from '@/session/member-session';
import { UserSelectors } from '@/store/user-selectors';
import LinkWithFacebook from '../screens/LinkWithFacebook';
import { signInWithFacebook } from './social-sign-in';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());
// The pages wait for several requests, which takes longer than the usual second on a busy machine.
configure({ asyncUtilTimeout: 10_000 });

/**
 * The keys are the route names that the sign-in code pushes; a renamed route leaves Page
 * undefined, and the render fails.
 */
const pages: Record<string, ComponentType<never>> = { join_now_register_link_facebook: LinkWithFacebook, RegisterFB };

test.each([
  ['has an account already', 'facebook-arun', 'Password', 'Shopping1', 'Link account'],
  ['is not shared', 'facebook-somebody', 'Email', 'somebody@example.com', 'Next'],
])('a member whose address %s stays signed in only if they asked to', async (_, facebook, label, text, button) => {
  // Must be set before the sign-in starts, as it selects the Facebook identity for this case.
  Object.assign(globalThis, { signInDoubles: { facebook } });
  const { store, settled } = await testShop.enter({ market: 'tvysg' });
  await I18n.setI18nConfig('en_SG-SG');
  const push = jest.spyOn(NavigationService, 'push').mockImplementation(() => undefined);
  await signInWithFacebook({ page: 'Login', rememberMe: false, params: {} });
  const [name = '', params] = push.mock.lastCall ?? [];
  const Page = pages[name] as ComponentType<object>;
  render(
    <Provider store={store}>
      <Page {...screenProps(name as 'RegisterFB', params as never)} />
    </Provider>,
  );
  // The pattern fixes only the beginning of the label, so "Email*" matches "Email" too.
  fireEvent.changeText(screen.getByLabelText(new RegExp(`^${label}`)), text);
  fireEvent.press(screen.getByRole('button', { name: button }));
  // A defined rememberMe shows that the sign-in has reached the store; settled then waits for the
  // remaining work before the result is read.
  await waitFor(() => expect(store.getState().user.rememberMe).toBeDefined());
  await act(settled);
  expect([MemberSession.isLogin(), UserSelectors.staysSignedIn(store.getState())]).toEqual([true, false]);
});
