import { supportedAuthenticationTypesAsync } from 'expo-local-authentication';
import { biometryKind, hasBiometry } from './biometry';

jest.mock('expo-local-authentication', () => ({ supportedAuthenticationTypesAsync: jest.fn() }));

test.each<[string, () => Promise<number[]>, string | false]>([
  ['a fingerprint', async () => [1], 'fingerprint'],
  ['a face, before an iris', async () => [2, 3], 'face'],
  ['nobody', async () => [], false],
  ['nobody, when the phone does not answer', () => Promise.reject(new Error()), false],
])('a phone that recognises %s', async (_, answer, kind) => {
  jest.mocked(supportedAuthenticationTypesAsync).mockImplementation(answer);
  expect([await biometryKind(), await hasBiometry()]).toEqual([kind, kind !== false]);
});
