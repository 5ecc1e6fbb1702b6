import { type Outcome, outcomeOf } from '@/basics/outcome';
import { dispatch } from './current-store';
import type { RequestFor } from './request-types';

// biome-ignore lint/suspicious/noExplicitAny: each request names its own result
type Answer = (value?: any) => void;
type Ask<Result> = (onSuccess: Answer, onFailure: Answer) => RequestFor<Result>;

/**
 * A request that a newer one has replaced gets no answer. Its page has mostly moved on by then, so the failure comes
 * late enough not to disturb the newer request.
 */
const graceAfterEnd = 30_000;

/**
 * Makes a promise of a request that answers by callbacks. A request with a signature gives the promise the type of its
 * answer; for any other, name it: `ask<CmsPage>(…)`. How long an answer may take is up to the HTTP client alone.
 */
export function ask<Result>(request: Ask<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    let isAnswered = false;
    const answer = (settle: Answer) => (value?: unknown) => {
      isAnswered = true;
      settle(value);
    };
    const onEnd = () => {
      if (!isAnswered) setTimeout(() => reject(new Error('Nobody answers this request')), graceAfterEnd);
    };
    dispatch({ ...request(answer(resolve), answer(reject)), onEnd });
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
