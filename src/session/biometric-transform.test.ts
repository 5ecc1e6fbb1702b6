import { BiometricActions } from '@/store/biometric/actions';
import { createAppStore } from '@/store/create-store';
import { biometricTransform } from './biometric-transform';
import { TokenCrypto } from './token-crypto';

test('device tokens survive a restart and are encrypted in the file', async () => {
  let file: string | null = null;
  const storage = {
    read: async () => file,
    write: async (_: string, text: string) => {
      file = text;
    },
  };
  const start = async () => {
    const store = createAppStore(function* () {}, storage, { biometric: biometricTransform });
    TokenCrypto.initStore(store);
    await store.restored;
    return store;
  };
  const tokenAfterRestart = async () => (await start()).getState().biometric.deviceToken.tvyhk;

  const store = await start();
  store.dispatch(BiometricActions.setDeviceToken('opens-the-account', 'tvyhk'));
  await store.flush();
  expect(file).not.toContain('opens-the-account');
  expect(await tokenAfterRestart()).toBe('opens-the-account');

  file = JSON.stringify({ biometric: { deviceToken: { tvyhk: 'of-an-older-version' } } });
  expect(await tokenAfterRestart()).toBe('of-an-older-version');
});
