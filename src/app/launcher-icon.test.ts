import { Platform } from 'react-native';
import { AppIcon } from '@/config/app-icon';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import { changeIconWhenLeaving } from './launcher-icon';
import { store } from './store';

jest.mock('./store', () => ({ store: { getState: jest.fn() } }));

// A change ends the app: whoever comes back to it must have lost nothing.
test.each([
  ['the home', 'Home', false, 'APP_ICON_TOLVARY_XMAS_2023', 1],
  ['a payment in the bank’s app', 'CheckoutPaymentGateway', false, 'APP_ICON_TOLVARY_XMAS_2023', 0],
  ['a form whose code was mailed', 'LoginPage', false, 'APP_ICON_TOLVARY_XMAS_2023', 0],
  ['a question of the phone', 'Home', true, 'APP_ICON_TOLVARY_XMAS_2023', 0],
  ['the home, without another icon', 'Home', false, '', 0],
])('leaving an Android phone’s app from %s', (_case, front, requestingPermission, currentIconKey, changes) => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.replaceProperty(Permissions, 'requestingPermission', requestingPermission);
  jest.spyOn(AppIcon, 'isSDK29Above').mockReturnValue(true);
  jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue(front as 'Home');
  jest.mocked(store.getState).mockReturnValue({ appData: { currentIconKey } } as never);
  const change = jest.spyOn(AppIcon, 'setAppIcon').mockClear().mockResolvedValue();
  changeIconWhenLeaving();
  expect(change).toHaveBeenCalledTimes(changes);
});
