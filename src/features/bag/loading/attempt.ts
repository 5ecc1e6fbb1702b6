import { ask } from '@/store/ask';

/** Sends a request and resolves with whether it succeeded. */
export const attempt = (request: Parameters<typeof ask<unknown>>[0]): Promise<boolean> =>
  ask(request).then(
    () => true,
    () => false,
  );
