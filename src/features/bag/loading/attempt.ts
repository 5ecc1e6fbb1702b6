import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';

/** Sends a request and ends with whether it succeeded. */
export const attempt = (request: Parameters<typeof ask<unknown>>[0]): Promise<boolean> =>
  ask(request).then(
    () => true,
    () => false,
  );

/** The store as it is now. No screen is drawn before there is one. */
export const storeState = () => currentStore.state() as RootState;
