import { ask } from '@/store/ask';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';

/**
 * The answer to a request of a service that serves only the latest one. When another screen's request supersedes it, its
 * callbacks never run: what that later request puts into the store is the answer then.
 */
export function newestAnswer<Answer>(
  stored: (state: RootState) => Answer | null | undefined,
  request: Parameters<typeof ask<Answer>>[0],
): Promise<Answer> {
  const read = () => {
    const state = currentStore.state();
    return state && stored(state);
  };
  const before = read();
  let unsubscribe: (() => void) | undefined;
  return ask<Answer>((done, failed) => {
    unsubscribe = currentStore.get()?.subscribe(() => {
      const answer = read();
      if (answer && answer !== before) done(answer);
    });
    return request(done, failed);
  }).finally(() => unsubscribe?.());
}
