import { Interruptions } from '@/navigation/interruptions';
import { FileStore } from '@/platform/file-store';
import { OtherTabs } from '@/platform/other-tabs';
import { rootSaga } from '@/services/root-saga';
import { biometricTransform } from '@/session/biometric-transform';
import { createAppStore } from '@/store/create-store';
import type { SharingTabs } from '@/store/persistence';

const tabs: SharingTabs | undefined = OtherTabs && {
  ...OtherTabs,
  whenFree: (step, isSignOut) => (isSignOut ? Interruptions.whenPaid(step) : Interruptions.whenWelcome(step)),
};

/** The app's one store. It exists before the root component and is never replaced. */
export const store = createAppStore(rootSaga, FileStore, { biometric: biometricTransform }, tabs);
