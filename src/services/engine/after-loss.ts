import { call, delay } from 'redux-saga/effects';
import { type FailedOutcome, markAsRefused, outcomeOf } from '@/basics/outcome';
import { retryDelays } from '@/basics/retry-delays';
import { isHttpClientError } from '@/network/network-error';
import type { AppAction } from '@/store/create-actions';
import { dispatch } from '@/store/current-store';
import type { Reply, Run } from './run';
import type { Steps } from './steps';

/**
 * What happens after a change whose answer was lost: it may have been made all the same. Every call that changes
 * something declares one of these.
 */
export type AfterLoss<Request = unknown> = (FindResult<Request> | SendAgain<Request> | Unknowable | Ignore) & {
  /** What the page shows is loaded anew after every result but a plain success, as it may be outdated. */
  reload?: (run: Run<Request>) => AppAction[];
};

interface FindResult<Request> {
  /**
   * Asks the backend what became of the change, and returns what counts as its answer, or `false` if it was not made.
   * `run` tells what was known at the press: `state`, `startedAt`, `request`. A failure means that nobody knows yet.
   */
  findResult: (run: Run<Request>) => Steps<Reply | false>;
  /** The key of the text for a change whose result cannot be learnt: what may have happened, and where to look. */
  text?: string;
  /** Looks also before a refusal is reported: it may answer the repetition of a request that had succeeded. */
  alsoAfterRefusal?: true;
}

interface SendAgain<Request> {
  /** Why a second time does no harm. The request is then repeated until there is an answer. */
  sendAgain: string;
  /**
   * Whether the refusal of a repetition means that the first one had succeeded: what was deleted is not found. It may
   * ask the backend, and is called again while that does not answer. An error of its own means that nobody can know.
   */
  isDone?: (failure: unknown, run: Run<Request>) => boolean | Steps<boolean>;
  /** As for `findResult`. */
  text?: string;
}

interface Unknowable {
  /** For what no backend can look up, such as a message: the key of the text that says where the shopper will see it. */
  onlyText: string;
}

interface Ignore {
  /** Why it makes no difference to the shopper whether the request arrived. */
  ignore: string;
}

/** The backend may still be at work, and lists and balances lag behind: only the third "no" in a row counts. */
const wantedDenials = 3;

/** Failures that were waited for. A change that consists of others meets theirs, and does not wait a second time. */
const waitedFor = new WeakSet<object>();

function giveUp(failure: unknown): never {
  if (typeof failure === 'object' && failure) waitedFor.add(failure);
  throw failure;
}

/** For how long a second press on the same thing first asks what became of the first. */
const memory = 10 * 60_000;
const lost = new Map<string, Run<never>>();

/** Counts as the answer to a change that was made, but answered by nobody. */
export const emptyReply: Reply = { status: 200, data: {} };

interface Result {
  reply: Reply;
  /** The backend answered the request itself, at once. */
  isPlain: boolean;
}

/** Makes a change and finds out what became of it. Only a failure whose outcome is "unconfirmed" leaves that open. */
export function* withKnownResult<Request>(
  run: Run<Request>,
  afterLoss: AfterLoss<Request>,
  key: string,
  attempt: () => Steps<Reply>,
): Steps<Reply> {
  let result: Result | undefined;
  let outcome: FailedOutcome = 'unconfirmed';
  try {
    result = (yield* resultOfEarlier(key, run, afterLoss, attempt)) ?? (yield* attemptOrCheck(run, afterLoss, attempt));
    return result.reply;
  } catch (failure) {
    outcome = outcomeOf(failure);
    throw failure;
  } finally {
    // Also when a newer request has cancelled this one. Nothing is yielded here: the cancelled run would then go on as
    // if it had succeeded.
    const isOpen = !result && outcome === 'unconfirmed';
    if (isOpen && (canTell(afterLoss) || 'onlyText' in afterLoss)) remember(key, run);
    if (!result?.isPlain) for (const action of afterLoss.reload?.(run) ?? []) dispatch(action);
  }
}

/** Whether a second press can find out what became of the first. */
const canTell = <Request>(afterLoss: AfterLoss<Request>): afterLoss is FindResult<Request> | SendAgain<Request> =>
  'findResult' in afterLoss || ('sendAgain' in afterLoss && afterLoss.isDone !== undefined);

/**
 * Remembers a change whose result is unknown, and forgets those that nobody repeated in time. Of several presses the
 * first one counts: what was known before it tells what has changed.
 */
function remember<Request>(key: string, run: Run<Request>): void {
  for (const [other, { startedAt }] of lost) if (run.startedAt - startedAt > memory) lost.delete(other);
  if (!lost.has(key)) lost.set(key, run as unknown as Run<never>);
}

/**
 * The result of an earlier press on the same thing that had none. Undefined when there was no such press, when it
 * changed nothing, or when nobody can tell: the request then goes out with the same key as before.
 */
function* resultOfEarlier<Request>(
  key: string,
  run: Run<Request>,
  afterLoss: AfterLoss<Request>,
  attempt: () => Steps<Reply>,
): Steps<Result | undefined> {
  const earlier = lost.get(key) as unknown as Run<Request> | undefined;
  if (!earlier) return undefined;
  const isForgotten = run.startedAt - earlier.startedAt > memory;
  if (isForgotten || !('findResult' in afterLoss)) lost.delete(key);
  if (isForgotten) return undefined;
  run.repeat(earlier.key);
  if (!canTell(afterLoss)) return undefined;
  if ('sendAgain' in afterLoss) {
    return { reply: yield* sendAgain(run, afterLoss, earlier.rawError, attempt), isPlain: false };
  }
  try {
    const reply = yield* afterLoss.findResult(earlier);
    lost.delete(key);
    return reply ? { reply, isPlain: false } : undefined;
  } catch {
    // Nobody knows yet.
    run.unconfirmedText = textOf(afterLoss);
    throw earlier.rawError;
  }
}

function* attemptOrCheck<Request>(
  run: Run<Request>,
  afterLoss: AfterLoss<Request>,
  attempt: () => Steps<Reply>,
): Steps<Result> {
  try {
    return { reply: yield* attempt(), isPlain: true };
  } catch (failure) {
    const isOpen = outcomeOf(failure) === 'unconfirmed';
    const waits = isOpen && !waitedFor.has(failure as object) ? retryDelays : retryDelays.slice(0, 1);
    if ('findResult' in afterLoss && (isOpen || afterLoss.alsoAfterRefusal)) {
      return { reply: yield* awaitResult(run, afterLoss, failure, waits), isPlain: false };
    }
    if ('sendAgain' in afterLoss && isOpen) {
      return { reply: yield* sendAgain(run, afterLoss, failure, attempt, waits), isPlain: false };
    }
    if ('onlyText' in afterLoss) run.unconfirmedText = afterLoss.onlyText;
    throw failure;
  }
}

const textOf = ({ text = 'general_message_unconfirmed' }: { text?: string }) => text;

function* awaitResult<Request>(
  run: Run<Request>,
  afterLoss: FindResult<Request>,
  failure: unknown,
  waits: number[],
): Steps<Reply> {
  let denials = 0;
  for (const pause of waits) {
    yield delay(pause);
    try {
      const reply = yield* afterLoss.findResult(run);
      if (reply) return reply;
      denials += 1;
    } catch {
      denials = 0;
    }
    if (denials === wantedDenials) {
      markAsRefused(failure);
      break;
    }
  }
  run.unconfirmedText = textOf(afterLoss);
  return giveUp(failure);
}

function* sendAgain<Request>(
  run: Run<Request>,
  afterLoss: SendAgain<Request>,
  first: unknown,
  attempt: () => Steps<Reply>,
  waits = retryDelays,
): Steps<Reply> {
  let failure = first;
  let refusal: unknown;
  run.unconfirmedText = textOf(afterLoss);
  for (const pause of waits) {
    yield delay(pause);
    try {
      // Once it is refused, it is not sent any more: the backend may count wrong attempts.
      if (!refusal) {
        run.repeat();
        return yield* attempt();
      }
    } catch (error) {
      failure = error;
      if (outcomeOf(error) === 'unconfirmed') continue;
      refusal = error;
    }
    const found = yield* wasDone(run, afterLoss, refusal);
    if (found === 'done') return emptyReply;
    if (found === 'not done') throw refusal;
    // The refusal may have been the answer to a second request for the same thing.
    failure = first;
    if (found === 'unknowable') break;
  }
  return giveUp(failure);
}

function* wasDone<Request>(
  run: Run<Request>,
  { isDone }: SendAgain<Request>,
  refusal: unknown,
): Steps<'done' | 'not done' | 'unanswered' | 'unknowable'> {
  try {
    return isDone && (yield call(isDone, refusal, run)) ? 'done' : 'not done';
  } catch (error) {
    // What `isDone` throws itself says that there is nobody to ask.
    return error instanceof Error && !isHttpClientError(error) ? 'unknowable' : 'unanswered';
  }
}
