import { type Outcome, outcomeOf } from '@/basics/outcome';
import { dispatch } from './current-store';
import type { RequestFor } from './request-types';

// biome-ignore lint/suspicious/noExplicitAny: each request names its own result
type Answer = (value?: any) => void;
type Ask<Result> = (onSuccess: Answer, onFailure: Answer) => RequestFor<Result>;

/**
 * Makes a promise of a request that answers by callbacks. A request with a signature gives the promise the type of its
 * answer; for any other, name it: `ask<CmsPage>(…)`. How long an answer may take is up to the HTTP client alone. A
 * change that a newer one has replaced gets no answer, and fails at once.
 */
export function ask<Result>(request: Ask<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    // After an answer this has no effect: a promise settles once.
    const onEnd = () => reject(new Error('The request has ended without an answer'));
    dispatch({ ...request(resolve, reject), onEnd });
  });
}

/**
 * Makes a change, and says what became of it: `done`, `refused` (nothing happened) or `unconfirmed` (it may have
 * happened, and nobody could find out). Never tell an unconfirmed change as failed.
 */
export async function change<Result>(request: Ask<Result>): Promise<Outcome<Result>> {
  try {
    return { kind: 'done', result: await ask(request) };
  } catch (error) {
    return { kind: outcomeOf(error), error };
  }
}
