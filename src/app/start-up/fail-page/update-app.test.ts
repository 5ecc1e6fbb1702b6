import { Linking, Platform } from 'react-native';
import { updateApp } from './update-app';

/** What the store answers when it is asked to update the app. */
const mockStore = { answer: async (): Promise<boolean> => true };
jest.mock('expo-in-app-updates', () => ({ startUpdate: () => mockStore.answer() }));

const started = async () => true;
const nothingNewer = async () => false;
const notFromStore = () => Promise.reject(new Error('ERROR_APP_NOT_OWNED'));

test.each([
  ['the store updates the app in place', 'android', 'true', started, 0],
  ['the store knows of no update yet', 'android', 'true', nothingNewer, 1],
  ['the app was not installed from the store', 'android', 'true', notFromStore, 1],
  ['the in-app update is switched off', 'android', 'false', started, 1],
  ['iPhones have no in-app update', 'ios', 'true', started, 1],
] as const)('%s', async (_case, os, isEnableInAppUpdate, answer, timesInStore) => {
  jest.replaceProperty(Platform, 'OS', os);
  mockStore.answer = answer;
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  await updateApp({ url: 'https://store.example/app', isEnableInAppUpdate });
  expect(open).toHaveBeenCalledTimes(timesInStore);
});
