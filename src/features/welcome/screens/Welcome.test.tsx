import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore as createStore } from 'redux';
import { HuaweiDevice } from '@/config/huawei-device';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import { NotificationService } from '@/platform/notifications';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { Theme } from '@/ui/tokens/design-tokens';
import Welcome from './Welcome';

jest.mock('@/platform/notification-permission', () => ({ notificationsGranted: async () => true }));

const reset = jest.spyOn(NavigationService, 'reset');
const askLocation = jest.spyOn(Permissions, 'requestLocationPermission').mockResolvedValue();
const isHuawei = jest.spyOn(HuaweiDevice, 'isHuaweiDevice');
jest.spyOn(Permissions, 'requestNotificationPermission').mockImplementation(async (onGranted) => onGranted?.());
jest.spyOn(Permissions, 'requestIDFAPermission').mockResolvedValue();
jest.spyOn(NotificationService, 'Configure').mockImplementation(async (onToken) => onToken({ token: 'push' }));
beforeEach(() => jest.clearAllMocks());

const settle = () => act(() => new Promise<void>((resolve) => setTimeout(resolve)));

function openPages(count: number) {
  const sent: AppAction[] = [];
  const state = {
    app: { welcomePageList: Array(count).fill({ content: '<p>Hello</p>' }) },
    store: { region: 'tvyhk' },
  };
  const store = createStore((_, action: AppAction) => {
    sent.push(action);
    if (action.type === 'POST_BU_TERMS_AGREEMENT') Promise.resolve().then(action.onSuccess);
    return state;
  });
  currentStore.keep(store as never);
  render(
    <Provider store={store}>
      <Welcome {...screenProps('Welcome', { termsData: { versionNo: '4' } })} />
    </Provider>,
  );
  return (type: string) => sent.filter((action) => action.type === type);
}

async function swipeTo(page: number) {
  const [pager] = screen.UNSAFE_getAllByType(ScrollView);
  if (pager) fireEvent.scroll(pager, { nativeEvent: { contentOffset: { x: page * Theme.deviceWidth } } });
  await settle();
}

const leftWith = () => reset.mock.calls.map(([state]) => state?.routes[0]?.params);

test('without pages the shop opens at once', () => {
  openPages(0);
  expect(leftWith()).toEqual([{ signIn: false }]);
});

test('a single page accepts the terms, registers for push messages and opens the shop', async () => {
  const sent = openPages(1);
  fireEvent.press(screen.getByTestId('buttonNext'));
  await settle();
  expect(sent('SET_BU_TERMS_AGREEMENT')).toMatchObject([{ versionNo: 4, baseSiteId: 'tvyhk' }]);
  expect(sent('REGISTER_TOKEN')).toMatchObject([{ pushToken: 'push', receive: true }]);
  expect(leftWith()).toEqual([{ signIn: false }]);
});

test('swiping back and forth asks each question once, and the third page offers the registration', async () => {
  const sent = openPages(4);
  for (const page of [1, 2, 1, 0, 1, 2]) await swipeTo(page);
  expect(sent('POST_BU_TERMS_AGREEMENT')).toHaveLength(1);
  expect(askLocation).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByTestId('buttonSignUp'));
  expect(leftWith()).toEqual([{ signIn: true }]);
});

test('a phone without Google’s services saves the choice and registers no token', async () => {
  isHuawei.mockReturnValue(true);
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, false);
  const sent = openPages(3);
  await swipeTo(1);
  expect(await LocalStorage.getItem(StorageKey.APP_PUSH_STATUS)).toBe('true');
  expect(sent('REGISTER_TOKEN')).toEqual([]);
});
