import type { Task } from 'redux-saga';
import { cancel, fork, take } from 'redux-saga/effects';
import { requestOwner } from '@/network/request-owner';
import type { AppAction } from '@/store/create-actions';
import type { Call } from './define-calls';
import type { Steps } from './steps';

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** What is asked for. Callbacks are no part of it, nor is a payload that held nothing else: JSON leaves functions out. */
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
 * Lets a newer request take the place of the one that still runs. Two screens may read the same thing at once: the first
 * then gets the answer to the second's request, where it would otherwise wait in vain.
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
