import { recordingStore } from '@test/recording-store';
import * as Location from 'expo-location';
import * as TaskManager from 'expo-task-manager';
import { TessapassModule } from '@/platform/geofencing';
import { NotificationService } from '@/platform/notifications';
import { AppConfigActions } from '@/store/app-config/actions';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { Permissions } from '../permissions';
import { GeolocationHelper } from './geolocation-helper';
import { enterRegion } from './greeting';

const area = (id: string, latitude: number) => ({
  id,
  latitude,
  longitude: 100,
  radius: 300,
  messages: { en: { title: 'Hello', message: `Near ${id}` }, th: { title: 'สวัสดี', message: `ใกล้ ${id}` } },
});
// About 220 metres apart, so they overlap.
const areas = [area('A', 13), area('B', 13.002)];
const landing = 'https://example.com/offers';
const QUARTER_HOUR = 900_000;

const beAt = (latitude: number) =>
  jest.mocked(Location.getCurrentPositionAsync).mockResolvedValue({ coords: { latitude, longitude: 100 } } as never);
const sent = jest.spyOn(NotificationService, 'SendLocalNotification');
const messages = () => sent.mock.calls.map(([{ message }]) => message);
const storedArea = () => currentStore.state()?.store.tessapassRegion?.id;

function phoneReports(eventType: number, identifier: string) {
  TessapassModule.onEnter(enterRegion);
  const task = jest.mocked(TaskManager.defineTask).mock.lastCall?.[1];
  return task?.({ data: { eventType, region: { identifier } } } as never);
}

beforeEach(async () => {
  jest.useFakeTimers();
  sent.mockReset().mockResolvedValue();
  jest.spyOn(Permissions, 'isLocationReadGranted').mockResolvedValue(true);
  await LocalStorage.saveItem(StorageKey.TESSAPASS_GREETED, '{}');
  recordingStore({
    store: { region: 'tvyth', language: 'th-TH' },
    app: { buConfigList: { tvyth: { TESSAPASS: { LANDING_URL: landing } } } },
  });
  beAt(14);
});
afterEach(() => jest.useRealTimers());

test('a start in the background without a store sends the greeting in the saved language, once a day', async () => {
  await GeolocationHelper.setRegion([...areas, { id: 'no place' }]);
  expect(jest.mocked(Location.startGeofencingAsync).mock.lastCall?.[1]).toMatchObject([
    { identifier: 'A', radius: 300 },
    { identifier: 'B' },
  ]);
  currentStore.keep(undefined);

  await phoneReports(Location.GeofencingEventType.Exit, 'B');
  await phoneReports(Location.GeofencingEventType.Enter, 'unknown');
  await Promise.all([phoneReports(Location.GeofencingEventType.Enter, 'A'), enterRegion({ id: 'A' })]);
  expect(sent.mock.calls).toMatchObject([
    [{ title: 'สวัสดี', message: 'ใกล้ A', data: { actionType: 'TESSACARDLANDING', action: landing } }],
  ]);

  jest.setSystemTime(Date.now() + 96 * QUARTER_HOUR);
  await enterRegion({ id: 'A' });
  expect(sent).toHaveBeenCalledTimes(2);
});

test('the nearest area is stored, and none outside all areas', async () => {
  await GeolocationHelper.setRegion(areas);
  expect(storedArea()).toBeUndefined();
  beAt(13.0015);
  await jest.advanceTimersByTimeAsync(QUARTER_HOUR);
  expect([storedArea(), messages()]).toEqual(['B', ['ใกล้ B']]);
  beAt(14);
  await jest.advanceTimersByTimeAsync(QUARTER_HOUR);
  expect(currentStore.state()?.store.tessapassRegion).toBeNull();
});

test('areas that load after the home page are watched too', async () => {
  beAt(13);
  GeolocationHelper.followMarket();
  currentStore.get()?.dispatch(AppConfigActions.getTessacardRegionListSuccess(areas));
  await jest.advanceTimersByTimeAsync(1);
  expect(messages()).toEqual(['ใกล้ A']);
});
