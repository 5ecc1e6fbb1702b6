import type { AppAction } from '@/store/create-actions';
import type { RootState } from '@/store/root-reducer';

type Partially<T> = { [Key in keyof T]?: Partial<T[Key]> };

/** A store with any state that a test needs. It records the actions. */
export function fakeStore(state: Partially<RootState> = {}) {
  const actions: AppAction[] = [];
  return {
    state,
    actions,
    subscribe: () => () => undefined,
    getState: () => state as RootState,
    dispatch<Action>(action: Action): Action {
      actions.push(action as AppAction);
      return action;
    },
  };
}
