import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import { requestOwner } from '@/network/request-owner';
import type { AppAction } from '@/store/create-actions';
import type { Call } from './define-calls';
import type { Steps } from './steps';

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/**
 * The request without its callbacks; a payload that holds nothing else is left out too, because JSON drops functions.
 */
const questionOf = (action: AppAction): string =>
  requestOwner() + JSON.stringify(action).replace(/,"\w+":(\{\}|null)/g, '');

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
 * Lets a newer request replace the one that is still running. Two screens may read the same thing at once: the first
 * then gets the answer to the second's request instead of waiting forever.
 */
export function* takeLatestRequest(type: string, run: Call): Steps {
  let running: { task: Task; action: AppAction; question: string } | undefined;
  while (true) {
    const asked: AppAction = yield take(type);
    const question = run.isRead ? questionOf(asked) : '';
    const isRepeated = run.isRead && running?.task.isRunning() && running.question === question;
    const action = isRepeated ? answeringBoth(asked, running?.action) : asked;
    if (running) yield cancel(running.task);
    running = { task: yield fork(run, action), action, question };
  }
}
