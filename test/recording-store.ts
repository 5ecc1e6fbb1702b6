import { legacy_createStore } from 'redux';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { type RootState, rootReducer } from '@/store/root-reducer';

type Partially<T> = { [Key in keyof T]?: Partial<T[Key]> };

/** The app's own store without its services, for components: the test answers the requests, in any order. */
export function recordingStore(changes: Partially<RootState> = {}) {
  const actions: AppAction[] = [];
  const state = rootReducer(undefined, { type: 'START' });
  const slices = Object.entries<object>(changes).map(([name, slice]) => [
    name,
    { ...(state[name as keyof RootState] as object), ...slice },
  ]);
  const store = legacy_createStore(
    (before: RootState | undefined, action: AppAction) => {
      actions.push(action);
      return rootReducer(before, action);
    },
    { ...state, ...Object.fromEntries(slices) },
  );
  currentStore.keep(store as never);
  return {
    ...store,
    /** The requests of a type, the earliest first. */
    requests: (type: string) => actions.filter((action) => action.type === type),
    /** The latest request of a type. */
    // biome-ignore lint/suspicious/noExplicitAny: each type has callbacks of its own
    last: (type: string): any => actions.findLast((action) => action.type === type),
  };
}
