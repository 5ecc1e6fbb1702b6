import type { AppAction } from '@/store/create-actions';
import { currentStore } from './current-store';

/** No request keeps the shopper waiting longer than this. */
const longestWait = 30_000;

// biome-ignore lint/suspicious/noExplicitAny: each request names its own result
type Answer = (value?: any) => void;

/** Dispatches a request that answers by callbacks, for chains in which one request follows another. */
export function ask<Result>(request: (onSuccess: Answer, onFailure: Answer) => AppAction): Promise<Result> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No answer in time')), longestWait);
    const end = (answer: Answer) => (value?: unknown) => {
      clearTimeout(timer);
      answer(value);
    };
    currentStore.get()?.dispatch(request(end(resolve), end(reject)));
  });
}
