import { FirstFrame } from '@/platform/first-frame';
import { dispatch } from './current-store';
import type { RequestFor } from './request-types';

/** No request keeps the shopper waiting longer than this. */
const longestWait = 30_000;

// biome-ignore lint/suspicious/noExplicitAny: each request names its own result
type Answer = (value?: any) => void;

/**
 * Makes a promise of a request that answers by callbacks. A request with a signature gives the promise the type of its
 * answer; for any other, name it: `ask<CmsPage>(…)`.
 */
export function ask<Result>(request: (onSuccess: Answer, onFailure: Answer) => RequestFor<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(() => {
        // The answer may have arrived, and wait for the first frame too.
        const frame = FirstFrame.pending();
        if (frame) frame.then(wait);
        else reject(new Error('No answer in time'));
      }, longestWait);
    };
    wait();
    const end = (answer: Answer) => (value?: unknown) => {
      clearTimeout(timer);
      answer(value);
    };
    dispatch(request(end(resolve), end(reject)));
  });
}
