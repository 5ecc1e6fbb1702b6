// The switch for push messages as a phone's owner uses it: the settings, the services and the stand-in, across
// restarts.

import { screenProps } from '@test/screen-props';
import { startServices } from '@test/services';
import { testShop } from '@test/shop';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { Provider } from 'react-redux';
import { AlertEvents } from '@/alerts/alert-events';
import { prepareApp } from '@/app/prepare';
import Setting from '@/features/account/screens/Setting';
import { renewPushToken } from '@/features/home/start/push-messages';

const told = jest.spyOn(AlertEvents, 'showAlert').mockImplementation();
let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
// The arrow reads `stop` when the tests are over; `afterAll(stop)` would take its value now,
// before `beforeAll` has set it.
afterAll(() => stop());

/** Starts the app with nothing but what the phone has stored, and opens the settings. */
async function startApp() {
  const app = startServices({});
  await renewPushToken();
  // Lets what the renewal has set off come to rest before the first render, inside `act` so that
  // React applies the state changes.
  await act(app.settled);
  render(
    <Provider store={app.store}>
      <Setting {...screenProps('My-account|Setting')} />
    </Provider>,
  );
  await act(app.settled);
  return app;
}

const pushSwitch = () => screen.getByRole('switch');
/**
 * `??` falls through on null or undefined only, so an `aria-checked` of false counts as off and
 * isn't mistaken for a missing prop.
 */
const isOn = () => pushSwitch().props['aria-checked'] ?? pushSwitch().props.accessibilityState.checked;

async function press(expected: boolean): Promise<void> {
  // `void` drops what the press returns, so `act` doesn't wait for the handler's own result; the
  // `waitFor` below waits for the switch.
  await act(async () => void fireEvent.press(pushSwitch()));
  await waitFor(() => expect(isOn()).toBe(expected));
}

/** What the middleware has accepted last. */
async function registered() {
  const accepted = (await testShop.seen('/notify/token/register')).filter(({ status }) => status === 200);
  return accepted.at(-1)?.body;
}

test('a choice is kept after restarts, on the phone and in the backend', async () => {
  const tokenType = Platform.OS === 'ios' ? 'apns' : 'gcm';
  const record = (receive: boolean) => ({ tokenType, pushToken: 'push-token', receive });
  // The rounds build on each other: the switch must be on before false, off before true and on
  // again before the last false. That last round leaves it off for the next test, where a press
  // then asks to turn it on.
  for (const choice of [false, true, false]) {
    const { settled } = await startApp();
    expect(isOn()).toBe(!choice);
    await press(choice);
    await act(settled);
    expect(await registered()).toEqual(record(choice));
    screen.unmount();

    await startApp();
    expect([isOn(), await registered()]).toEqual([choice, record(choice)]);
    screen.unmount();
  }
});

test('a phone that refuses leaves the switch off, and its owner gets a message', async () => {
  const refused = { status: 'denied', granted: false, canAskAgain: false, expires: 'never' } as never;
  // Both the query and the request refuse, so the outcome is the same whether the app only looks
  // or asks as well.
  jest.mocked(Notifications.getPermissionsAsync).mockResolvedValue(refused);
  jest.mocked(Notifications.requestPermissionsAsync).mockResolvedValue(refused);
  await startApp();
  await press(false);
  await waitFor(() => expect(told).toHaveBeenCalled());
  expect(await registered()).toMatchObject({ receive: false });
});

test('a message that arrives while the app is open is shown', async () => {
  prepareApp();
  // If no handler was registered, this is undefined and so is the answer below, which fails the
  // match.
  const handler = jest.mocked(Notifications.setNotificationHandler).mock.lastCall?.[0];
  expect(await handler?.handleNotification({} as never)).toMatchObject({
    shouldShowBanner: true,
    shouldShowList: true,
  });
});
