import { call } from 'redux-saga/effects';
import { mayStillArrive } from '@/basics/may-still-arrive';
import { type FailedOutcome, markAsRefused, outcomeOf, wasSentToQueue, wasTurnedAway } from '@/basics/outcome';
import { retryDelays } from '@/basics/retry-delays';
import { isHttpClientError, LocalRefusal } from '@/network/network-error';
import { pauseBeforeRetry } from '@/platform/pause-before-retry';
import type { AppAction } from '@/store/create-actions';
import { dispatch } from '@/store/current-store';
import { LostPresses, type SameChange } from './lost-presses';
import type { Reply, Run } from './run';
import type { Steps } from './steps';

/**
 * What happens after a change whose answer was lost: it may have been made all the same. Every call that changes
 * something declares one of these four, and if need be which presses ask for the same change.
 */
export type AfterLoss<Request = unknown> = (FindResult<Request> | SendAgain<Request> | Unknowable | Ignore) &
  SameChange<Request> & {
    /** What the page shows is loaded anew after every result but a plain success, as it may be outdated. */
    reload?: (run: Run<Request>) => AppAction[];
  };

interface FindResult<Request> {
  /**
   * Asks the backend whether the change was made, and returns what counts as its answer. `false` only means "not yet":
   * the backend may still be at work. `run` tells what was known at the press: `state`, `startedAt`, `request`. A
   * `LocalRefusal` says that the backend has undone it, any other failure that it did not tell.
   */
  findResult: (run: Run<Request>) => Steps<Reply | false>;
  /** The key of the text for a change whose result is unknown: what may have happened, and where to look. */
  text?: string;
  /** Looks also before the refusal of a first press is reported: the change may have been made before. */
  alsoAfterRefusal?: true;
  /** A busy server that turns a first press away has not begun with it: the shopper hears so, and may press again. */
  isRefusedWhenBusy?: true;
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

/** Failures that were waited for. A change that consists of others meets theirs, and does not wait a second time. */
const waitedFor = new WeakSet<object>();

/** Counts as the answer to a change that was made, but answered by nobody. */
export const emptyReply: Reply = { status: 200, data: {} };

interface Press<Request> {
  run: Run<Request>;
  /**
   * The first press for the same change whose result is unknown, else this one. What was known before it tells what has
   * changed.
   */
  first: Run<Request>;
  send: () => Steps<Reply>;
}

interface Result {
  reply: Reply;
  /** The backend answered the request itself, at once. */
  isPlain?: true;
}

/** Makes a change and finds out what became of it. Only a failure whose outcome is "unconfirmed" leaves that open. */
export function* withKnownResult<Request>(
  run: Run<Request>,
  afterLoss: AfterLoss<Request>,
  request: string,
  attempt: () => Steps<Reply>,
): Steps<Reply> {
  const lostPresses = new LostPresses(run, afterLoss, request);
  const press: Press<Request> = {
    run,
    first: (yield* lostPresses.first()) ?? run,
    *send() {
      let hasArrived = true;
      try {
        return yield* attempt();
      } catch (failure) {
        hasArrived = !wasSentToQueue(failure);
        throw failure;
      } finally {
        if (hasArrived) press.first.lostAt = Date.now();
      }
    },
  };
  let result: Result | undefined;
  let outcome: FailedOutcome = 'unconfirmed';
  run.unconfirmedText = textOf(afterLoss);
  try {
    result = yield* 'sendAgain' in afterLoss ? sendUntilAnswered(press, afterLoss) : sendOnce(press, afterLoss);
    return result.reply;
  } catch (failure) {
    outcome = outcomeOf(failure);
    throw failure;
  } finally {
    // Also when a newer request has cancelled this one. Nothing is yielded here: the cancelled run would then go on as
    // if it had succeeded.
    if (result) lostPresses.forgetThing();
    else if (outcome === 'refused') lostPresses.forget();
    else if (press.first.lostAt && !isHarmless(afterLoss)) lostPresses.remember(press.first);
    if (!result?.isPlain) for (const action of afterLoss.reload?.(run) ?? []) dispatch(action);
  }
}

function textOf<Request>(afterLoss: AfterLoss<Request>): string | undefined {
  if ('ignore' in afterLoss) return undefined;
  return 'onlyText' in afterLoss ? afterLoss.onlyText : (afterLoss.text ?? 'general_message_unconfirmed');
}

/** Whether the next press can be made like a first one. */
const isHarmless = <Request>(afterLoss: AfterLoss<Request>): boolean =>
  'ignore' in afterLoss || ('sendAgain' in afterLoss && !afterLoss.isDone);

/** Sends a request that must not be acted on twice, unless an earlier press has done it already. */
function* sendOnce<Request>(
  press: Press<Request>,
  afterLoss: FindResult<Request> | Unknowable | Ignore,
): Steps<Result> {
  const { run } = press;
  if (press.first !== run) {
    const reply = yield* resultOfFirst(press, afterLoss);
    if (reply) return { reply };
  }
  const isRepetition = press.first !== run;
  try {
    return { reply: yield* press.send(), isPlain: true };
  } catch (failure) {
    if (!('findResult' in afterLoss)) throw failure;
    if (!isRepetition && afterLoss.isRefusedWhenBusy && wasTurnedAway(failure)) markAsRefused(failure);
    // A look for the result would lead whoever has left the queue back into it.
    if (wasSentToQueue(failure)) throw failure;
    const isRefused = outcomeOf(failure) === 'refused';
    if (isRefused && !isRepetition && !afterLoss.alsoAfterRefusal) throw failure;
    const waits = isRefused || waitedFor.has(failure as object) ? retryDelays.slice(0, 1) : retryDelays;
    let isAnswered = false;
    for (const pause of waits) {
      yield pauseBeforeRetry(pause);
      try {
        const reply = yield* afterLoss.findResult(press.first);
        if (reply) return { reply };
        isAnswered = true;
      } catch (error) {
        if (error instanceof LocalRefusal) throw error;
      }
    }
    // The refusal of a repetition may be the doing of the first request.
    return giveUp(isRefused && isRepetition && !isAnswered ? press.first.rawError : failure);
  }
}

/**
 * Looks for the result of an earlier press. While the backend may still be at work on it, the request only goes out again
 * with the same key, by which the backend recognises it.
 */
function* resultOfFirst<Request>(
  press: Press<Request>,
  afterLoss: FindResult<Request> | Unknowable | Ignore,
): Steps<Reply | false> {
  const { run, first } = press;
  try {
    const reply = 'findResult' in afterLoss && (yield* afterLoss.findResult(first));
    if (reply) return reply;
  } catch (error) {
    throw error instanceof LocalRefusal ? error : first.rawError;
  }
  if (!mayStillArrive(first.lostAt)) press.first = run;
  else if (first.hasNoKey) throw first.rawError;
  else run.repeat(first.key);
  return false;
}

function giveUp(failure: unknown): never {
  if (typeof failure === 'object' && failure) waitedFor.add(failure);
  throw failure;
}

/** Sends a request that may arrive twice until there is an answer. */
function* sendUntilAnswered<Request>(press: Press<Request>, afterLoss: SendAgain<Request>): Steps<Result> {
  const { run, first } = press;
  let waits = retryDelays;
  let loss = first.rawError;
  if (first === run) {
    try {
      return { reply: yield* press.send(), isPlain: true };
    } catch (failure) {
      if (outcomeOf(failure) === 'refused' || wasSentToQueue(failure)) throw failure;
      if (waitedFor.has(failure as object)) waits = retryDelays.slice(0, 1);
      loss = failure;
    }
  }
  let refusal: unknown;
  for (const pause of waits) {
    yield pauseBeforeRetry(pause);
    // It would be the next member's change.
    if (run.isOfFormerMember) break;
    try {
      // Once it is refused, it is not sent any more: the backend may count wrong attempts.
      if (!refusal) {
        run.repeat();
        return { reply: yield* press.send() };
      }
    } catch (error) {
      if (outcomeOf(error) === 'unconfirmed') {
        loss = error;
        continue;
      }
      refusal = error;
    }
    const found = yield* wasDone(run, afterLoss, refusal);
    if (found === 'done') return { reply: emptyReply };
    if (found === 'not done') throw refusal;
    if (found === 'unknowable') break;
  }
  return giveUp(loss);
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
