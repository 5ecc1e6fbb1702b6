import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import type { AppAction } from '@/store/create-actions';
import type { Call } from './define-calls';
import { requestKey } from './request-key';
import { markAsOutdated } from './run';
import type { Steps } from './steps';

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** The newer of two requests for the same thing, with the callbacks of both. */
function answeringBoth<Value>(newer: Value, older: unknown): Value {
  if (typeof older === 'function') {
    if (typeof newer !== 'function') return older as Value;
    return ((...values: unknown[]) => {
      older(...values);
      return newer(...values);
    }) as Value;
  }
  if (!isObject(older) || Array.isArray(older)) return newer;
  if (!isObject(newer)) return older as Value;
  const names = Object.keys({ ...older, ...newer });
  return Object.fromEntries(names.map((name) => [name, answeringBoth(newer[name], older[name])])) as Value;
}

/**
 * Lets a newer request replace the one that is still running. Two screens may read at once: who asked the same gets the
 * answer to the newer request, and who waits for the answer to another question still gets it, though it is not stored.
 */
export function* takeLatestRequest(type: string, run: Call): Steps {
  let running: Request | undefined;
  while (true) {
    const asked: AppAction = yield take(type);
    const key = run.isRead ? requestKey(asked) : '';
    const isRepeated = run.isRead && running?.task?.isRunning() && running.key === key;
    const next: Request = { key, action: isRepeated ? answeringBoth(asked, running?.action) : asked };
    if (running?.task) {
      running.isAnsweredByNext = isRepeated;
      if (run.isRead && !isRepeated && running.action.onEnd) markAsOutdated(running.action);
      else yield cancel(running.task);
    }
    running = next;
    running.task = yield fork(answer, run, next);
  }
}

interface Request {
  action: AppAction;
  key: string;
  task?: Task;
  isAnsweredByNext?: boolean;
}

function* answer(run: Call, request: Request): Steps {
  try {
    yield* run(request.action as never);
  } finally {
    if (!request.isAnsweredByNext) request.action.onEnd?.();
  }
}
