import { screenProps } from '@test/screen-props';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, Platform } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';
import { Permissions } from '@/flows/permissions';
import { NavigationService } from '@/navigation/navigation-service';
import { BarcodeCamera } from '@/platform/barcode-camera';
import type { BottomSheetState } from '@/store/bottom-sheet/slice';
import { currentStore } from '@/store/current-store';
import { rootReducer } from '@/store/root-reducer';
import { Theme } from '@/ui/tokens/design-tokens';
import BarCodeScanner from '../screens/BarCodeScanner';
import { CodeReader } from './CodeReader';
import { ScanView } from './ScanView';
import { SCAN_WINDOW } from './scan-window';

jest.mock('@/config/language/i18n', () => ({ I18n: { translate: (key: string) => key } }));
jest.mock('@/platform/barcode-camera', () => ({
  BarcodeCamera: require('../../../../test/mocks/native').host('Camera'),
}));

const bounds = { origin: { x: 0, y: 0 }, size: { width: 10, height: 10 } };
const read = (data: string) => {
  const camera = screen.UNSAFE_getByType(BarcodeCamera);
  act(() => camera.props.onRead({ data, type: 'ean13', bounds }));
};

beforeEach(() => {
  jest.useFakeTimers();
  jest.replaceProperty(Platform, 'OS', 'android');
});

test('iPhones accept a code inside the window that is drawn, and one without a position', () => {
  jest.replaceProperty(Platform, 'OS', 'ios');
  const onCode = jest.fn();
  render(<CodeReader onCode={onCode} />);
  const camera = screen.UNSAFE_getByType(BarcodeCamera);
  // The window is in the middle of the page, however high that is.
  const page = { width: Theme.deviceWidth, height: 1000 };
  fireEvent(camera, 'layout', { nativeEvent: { layout: page } });
  const left = (page.width - SCAN_WINDOW) / 2;
  const top = (page.height - SCAN_WINDOW) / 2;
  const readAt = (data: string, x: number, y: number, width = 50) =>
    act(() => camera.props.onRead({ data, type: 'ean13', bounds: { origin: { x, y }, size: { width, height: 50 } } }));
  readAt('left edge', left, top + 1);
  readAt('top edge', left + 1, top);
  readAt('too wide', left + 1, top + 1, SCAN_WINDOW - 1);
  readAt('inside', left + 1, top + 1);
  act(() => jest.advanceTimersByTime(3000));
  act(() => camera.props.onRead({ data: 'Code 39', type: 'code39' }));
  expect(onCode.mock.calls).toEqual([['inside'], ['Code 39']]);
});

const openScanner = (isAllowed: boolean, callback?: (code: string) => void) => {
  jest.spyOn(Permissions, 'requestCameraPermission').mockImplementation(async (yes, no) => (isAllowed ? yes : no)?.());
  render(
    <Provider store={legacy_createStore(rootReducer)}>
      <BarCodeScanner {...screenProps('BarCodeScanner', { callback })} />
    </Provider>,
  );
};

test('a refused camera permission is explained, and the camera opens once it is granted in the settings', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  openScanner(false);
  expect(screen.getByText('search_scan_label_no_camera')).toBeOnTheScreen();
  jest.spyOn(Permissions, 'checkCameraPermission').mockImplementation(async (yes) => yes?.());
  act(() => listen.mock.lastCall?.[1]('active'));
  expect(screen.getByText('camera_label_barcode_des')).toBeOnTheScreen();
});

test('the scanner page returns one code to its opener and closes', () => {
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue(undefined as never);
  const callback = jest.fn();
  openScanner(true, callback);
  read('1');
  read('1');
  expect([callback.mock.calls, goBack.mock.calls.length]).toEqual([[['1']], 1]);
});

test('a code is accepted every three seconds, and the sheet shows its product', () => {
  const store = legacy_createStore(rootReducer);
  currentStore.keep(store);
  const sheet = () => store.getState().bottomSheet as BottomSheetState;
  const gotBarcode = jest.fn();
  const closed = jest.fn();
  const page = (name?: string, isSearching = false) => (
    <Provider store={store}>
      <ScanView
        gotBarcode={gotBarcode}
        isSearching={isSearching}
        changeCameraMode={jest.fn()}
        pannelClosed={closed}
        isShowScanViewProduct={name !== undefined}
        scanViewProductData={name === undefined ? undefined : { code: name, name }}
      />
    </Provider>
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  render(page());
  const untouched = sheet();
  read('1');
  wait(1000);
  read('2');
  expect(gotBarcode.mock.calls).toEqual([['1']]);
  expect(sheet()).toBe(untouched);

  screen.rerender(page('first'));
  const first = sheet().sheetContent;
  expect(sheet().showSheet).toBe(true);
  wait(2100);
  // Its product is in the sheet: no second search.
  read('1');
  // A code that is read during a slow search is accepted after it.
  screen.rerender(page('first', true));
  read('2');
  expect(gotBarcode).toHaveBeenCalledTimes(1);
  screen.rerender(page('first'));
  read('2');
  expect(gotBarcode.mock.calls).toEqual([['1'], ['2']]);
  screen.rerender(page('second'));
  expect(sheet().sheetContent).not.toBe(first);

  sheet().onChange?.(0);
  expect(closed).not.toHaveBeenCalled();
  sheet().onChange?.(-1);
  expect(closed).toHaveBeenCalledTimes(1);
  screen.rerender(page());
  expect(sheet().showSheet).toBe(false);
});
