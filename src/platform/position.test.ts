import { getCurrentPositionAsync, getLastKnownPositionAsync } from 'expo-location';
import { currentPosition } from './position';

const at = (latitude: number) => ({ coords: { latitude, longitude: 114 } }) as never;
const endless = () => new Promise<never>(() => undefined);
const refused = async () => Promise.reject(new Error('No position'));

test.each([
  ['the new position', async () => at(22), async () => at(1), { latitude: 22, longitude: 114 }],
  ['the last known one when the phone still looks', endless, async () => at(23), { latitude: 23, longitude: 114 }],
  ['the last known one when it gives up', refused, async () => at(24), { latitude: 24, longitude: 114 }],
  ['nothing without either', endless, async () => null, undefined],
  ['nothing without the permission', refused, refused, undefined],
])('it gives %s', async (_, current, lastKnown, expected) => {
  jest.useFakeTimers();
  jest.mocked(getCurrentPositionAsync).mockImplementation(current);
  jest.mocked(getLastKnownPositionAsync).mockImplementation(lastKnown);
  const position = currentPosition();
  await jest.advanceTimersByTimeAsync(6000);
  expect(await position).toEqual(expected);
  jest.useRealTimers();
});
