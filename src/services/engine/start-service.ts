import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, fork, take, takeEvery } from 'redux-saga/effects';
import type { AppAction } from '@/store/create-actions';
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
    else if (run.mode === 'leading') yield fork(takeLeadingRequest, run.type, run);
    else yield takeEvery(run.type, answer, run);
  }
  if (queued.size > 0) yield fork(takeInOrder, queued);
}

/** Runs a call for an action. Who waits for it with `ask` is told when no further answer can come. */
function* answer(run: Call, action: AppAction): Steps {
  try {
    yield* run(action as never);
  } finally {
    action.onEnd?.();
  }
}

function* takeLeadingRequest(type: string, run: Call): Steps {
  let task: Task | undefined;
  while (true) {
    const action: AppAction = yield take(type);
    // It would otherwise be reported as failed while the first may still succeed.
    if (task?.isRunning()) task.toPromise().finally(action.onEnd);
    else task = yield fork(answer, run, action);
  }
}

function* takeInOrder(calls: Map<string, Call>): Steps {
  const waiting = yield actionChannel([...calls.keys()], buffers.expanding());
  while (true) {
    const action = yield take(waiting);
    yield call(answer, calls.get(action.type) as Call, action);
  }
}
