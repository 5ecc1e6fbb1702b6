import { buffers } from 'redux-saga';
import { actionChannel, call, type ForkEffect, fork, take, takeEvery, takeLatest } from 'redux-saga/effects';
import type { Call } from './define-calls';
import type { Steps } from './steps';

const watchers: Record<NonNullable<Call['mode']>, (type: string, run: Call) => ForkEffect> = {
  every: (type, run) => takeEvery(type, run),
  latest: (type, run) => takeLatest(type, run),
  inOrder: (type, run) => fork(takeInOrder, type, run),
};

/** Answers the actions of a service's calls, as long as the app runs. */
export function* startService(service: Record<string, Call>): Steps {
  for (const run of Object.values(service)) {
    if (run.type) yield watchers[run.mode ?? 'every'](run.type, run);
  }
}

function* takeInOrder(type: string, run: Call): Steps {
  const waiting = yield actionChannel(type, buffers.expanding());
  while (true) yield call(run, yield take(waiting));
}
