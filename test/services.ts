import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import createSagaMiddleware, { type SagaMonitor } from 'redux-saga';
import { rootSaga } from '@/services/root-saga';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { rootReducer } from '@/store/root-reducer';
import { StoreActions } from '@/store/store/actions';
import { type SeenRequest, testServer } from './server';

// biome-ignore lint/suspicious/noExplicitAny: what callbacks are given
type Outcome = { ok?: any; failed?: any };
type Answers = Record<string, object | ((request: SeenRequest) => [status: number, body?: object] | 'drop')>;

/** The middleware's envelope around a result. */
export const wrapped = (data: unknown) => ({ status: { code: 1000, sysMessage: 'Success' }, data });

/** Tracks what the services wait for: answers of the backend, pauses, each other. */
function watchWaits() {
  const open = new Set<number>();
  const close = (effectId: number) => void open.delete(effectId);
  const sagaMonitor: SagaMonitor = {
    effectTriggered({ effectId, effect }) {
      if (effect?.type === 'CALL' || effect instanceof Promise) open.add(effectId);
    },
    effectResolved: close,
    effectRejected: close,
    effectCancelled: close,
  };
  async function settled(): Promise<void> {
    do await new Promise((resolve) => setTimeout(resolve, 1));
    while (open.size > 0);
  }
  return { sagaMonitor, settled };
}

/**
 * For tests: all services with a store of their own and a server that answers by parts of paths, with a body or with a
 * function's result. Everything else is refused.
 */
export function startServices(answers: Answers, market = 'tvyhk') {
  testServer.requests = [];
  testServer.reply = (request) => {
    const answer = Object.entries(answers).find(([path]) => request.path.includes(path))?.[1];
    if (typeof answer === 'function') return answer(request);
    return answer ? [200, answer] : [400, { errors: [{ msgCode: 'UNKNOWN' }] }];
  };
  const actions: AppAction[] = [];
  const { sagaMonitor, settled } = watchWaits();
  const services = createSagaMiddleware({ sagaMonitor });
  const record = (state: ReturnType<typeof rootReducer> | undefined, action: AppAction) => {
    actions.push(action);
    return rootReducer(state, action);
  };
  const store = createStore(record, applyMiddleware(services));
  currentStore.keep(store);
  services.run(rootSaga);
  store.dispatch(StoreActions.setRegion(market));
  store.dispatch(StoreActions.setLanguage('en-HK'));
  return {
    store,
    actions,
    /** Waits until every run has ended, including those that other runs started. */
    settled,
    /** Dispatches the request that is made of the two callbacks, and waits for one of them. */
    ask: (request: (onSuccess: () => void, onFailure: () => void) => AppAction): Promise<Outcome> =>
      new Promise((resolve) => {
        const heard = (name: keyof Outcome) => (value?: unknown) => resolve({ [name]: value });
        store.dispatch(request(heard('ok'), heard('failed')));
      }),
  };
}
