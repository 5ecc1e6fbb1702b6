import { NativeEventEmitter, NativeModules, Platform } from 'react-native';

interface InAppUpdateModule {
  checkUpdate(): Promise<unknown>;
  addListener(event: string): void;
  removeListeners(count: number): void;
}

const native: InAppUpdateModule | undefined = Platform.OS === 'android' ? NativeModules.InAppUpdate : undefined;

/** Android's in-app update: it downloads the new version and installs it. */
export const InAppUpdate = {
  /** Starts it. False where the build has no module for it, or when the update cannot start. */
  checkUpdate: async (): Promise<boolean> => {
    if (!native) return false;
    return native.checkUpdate().then(
      () => true,
      () => false,
    );
  },

  /** Called when an update fails after it has started. Returns the unsubscribe function. */
  onError(listener: () => void): () => void {
    const subscription = native && new NativeEventEmitter(native).addListener('ErrorInAppUpdate', listener);
    return () => subscription?.remove();
  },
};
