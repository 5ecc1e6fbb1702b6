import { failure, fetching, type Handler, type RequestState } from './create-reducer';

/** What a slice stores of an answer: the field that takes it, fields computed from it, or nothing. */
// biome-ignore lint/suspicious/noExplicitAny: answers differ from request to request
type Kept<State> = keyof State | ((answer: any) => Partial<State>) | null;

/**
 * The handlers of requests and their two outcomes, from rows of request type and what the slice stores. The success
 * action carries the answer under `member`.
 */
export function requestHandlers<State extends RequestState>(
  rows: Record<string, Kept<State>>,
  member: 'data' | 'payload' | 'param' = 'data',
): Record<string, Handler<State>> {
  const handlers: Record<string, Handler<State>> = {};
  for (const [type, kept] of Object.entries(rows)) {
    handlers[type] = fetching;
    handlers[`${type}_SUCCESS`] = (state, action) => {
      const answer = action[member];
      const fields = typeof kept === 'function' ? kept(answer) : kept === null ? {} : { [kept]: answer };
      return { ...state, loading: false, ...fields };
    };
    handlers[`${type}_FAILURE`] = failure;
  }
  return handlers;
}
