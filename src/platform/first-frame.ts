import { hide, preventAutoHideAsync } from 'expo-splash-screen';

/**
 * On phones the start begins with the first frame, so nothing has to wait for it. Until then the system's splash picture
 * stays: by itself it would go earlier, and leave an empty page while texts and fonts load.
 */
export const FirstFrame = {
  expect(): void {
    preventAutoHideAsync().catch(() => undefined);
  },

  stands: (): void => hide(),

  pending: (): Promise<void> | undefined => undefined,
};
