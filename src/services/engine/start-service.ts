import { buffers } from 'redux-saga';
import { actionChannel, call, fork, take, takeEvery, takeLeading } from 'redux-saga/effects';
import type { Call } from './define-calls';
import type { Steps } from './steps';
import { takeLatestRequest } from './take-latest';

/** Listens for the actions of a service's calls for as long as the app runs. */
export function* startService(service: Record<string, Call>): Steps {
  const queued = new Map<string, Call>();
  for (const run of Object.values(service)) {
    if (!run.type) continue;
    if (run.mode === 'inOrder') queued.set(run.type, run);
    else if (run.mode === 'latest') yield fork(takeLatestRequest, run.type, run);
    else yield run.mode === 'leading' ? takeLeading(run.type, run) : takeEvery(run.type, run);
  }
  if (queued.size > 0) yield fork(takeInOrder, queued);
}

function* takeInOrder(calls: Map<string, Call>): Steps {
  const waiting = yield actionChannel([...calls.keys()], buffers.expanding());
  while (true) {
    const action = yield take(waiting);
    yield call(calls.get(action.type) as Call, action);
  }
}
