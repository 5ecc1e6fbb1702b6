import { Platform } from 'react-native';
import { manufacturer } from '@/platform/device';
import { lastKnownLocation } from '@/platform/huawei-location';
import { HuaweiDevice } from './huawei-device';

let mockEnvironment = '';
jest.mock('./build/build-config', () => ({
  get APP_ENVIRONMENT() {
    return mockEnvironment;
  },
}));
jest.mock('@/platform/device', () => ({ manufacturer: jest.fn() }));
jest.mock('@/platform/huawei-location', () => ({ lastKnownLocation: jest.fn() }));

test.each([
  ['android', 'HUAWEI', 'hk_huawei_prod', true],
  ['android', 'Huawei', 'hk_prod', false],
  ['android', null, 'hk_huawei_prod', false],
  ['ios', 'Huawei', 'hk_huawei_prod', false],
] as const)('%s by %s in the build %s: %p', (os, maker, environment, expected) => {
  jest.replaceProperty(Platform, 'OS', os);
  jest.mocked(manufacturer).mockReturnValue(maker);
  mockEnvironment = environment;
  expect(HuaweiDevice.isHuaweiDevice()).toBe(expected);
});

test('the callback runs once with a position, without one and when the service fails', async () => {
  const position = { latitude: 22.3, longitude: 114.2 };
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];
  jest
    .mocked(lastKnownLocation)
    .mockResolvedValueOnce(position)
    .mockResolvedValueOnce(null)
    .mockRejectedValueOnce('off');
  for (const _ of [1, 2, 3]) await HuaweiDevice.getLocation(onSuccess, onFailure);
  expect(onSuccess.mock.calls).toEqual([[position]]);
  expect(onFailure.mock.calls).toEqual([[], []]);
});
