import { legacy_createStore as createStore } from 'redux';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { type RootState, rootReducer } from '@/store/root-reducer';

type Changes = { [Key in keyof RootState]?: object };

/** For tests: the app's state with some changes, in a store without services. The test answers each request itself. */
export function homeStore(changes: Changes = {}) {
  const sent: AppAction[] = [];
  const initial = rootReducer(undefined, { type: '' });
  const changed = Object.entries({ store: { region: 'tvyhk', language: 'en-HK' }, ...changes }).map(([key, fields]) => [
    key,
    { ...initial[key as keyof RootState], ...fields },
  ]);
  const record = (state: RootState | undefined, action: AppAction) => {
    sent.push(action);
    return rootReducer(state, action);
  };
  const store = createStore(record, { ...initial, ...Object.fromEntries(changed) });
  currentStore.keep(store);

  const requests = (type: string) => sent.filter((action) => action.type === type);
  /** Calls the request's first callback, or its second, and lets what waited for it go on. */
  const call =
    (place: number) =>
    async (type: string, value?: unknown, request = requests(type).at(-1)) => {
      if (!request) throw new Error(`Nobody asked for ${type}`);
      Object.values(request)
        .filter((field) => typeof field === 'function')
        [place](value);
      await jest.advanceTimersByTimeAsync(0);
    };
  return { store, requests, answer: call(0), refuse: call(1) };
}

/** The state of a market whose configuration has these sections. */
export const configured = (config: object) => ({ app: { buConfigList: { tvyhk: config } } });
