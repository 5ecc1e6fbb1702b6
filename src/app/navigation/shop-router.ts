import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { shownTabs } from '../main/main-tabs';

interface Request extends NavigationAction {
  payload?: { name?: string; params?: object; pop?: boolean; merge?: boolean };
}

const opening = ['NAVIGATE', 'PUSH', 'REPLACE'];

/**
 * Translates a request for a screen: a tab is reached through `Main`, unless the present layout lacks it; a screen that
 * is already open is returned to, keeping its parameters unless new ones are given. Only a web page opens on top: going
 * back to an earlier one would close the form whose terms it shows.
 */
export function redirect<Action extends Request>(action: Action): Action {
  const { name, params } = action.payload ?? {};
  if (!name || !opening.includes(action.type)) return action;
  return {
    ...action,
    payload: {
      ...action.payload,
      ...(shownTabs().some((tab) => tab === name) && { name: 'Main', params: { screen: name, params } }),
      ...(action.type === 'NAVIGATE' && { pop: name !== 'Webview', merge: params === undefined }),
    },
  };
}

type State = StackNavigationState<ParamListBase>;

/** About as long as a page takes to slide over the button that opened it. */
const SLIDE_MS = 500;

const isSame = (one: unknown, other: unknown) =>
  one === other || (typeof one === 'function' && typeof other === 'function');

/** Whether the screen in front is what the request would open. Callbacks differ for each press and are not compared. */
function isInFront({ routes }: State, { name, params = {} }: NonNullable<Request['payload']>): boolean {
  const front = routes.at(-1);
  const shown = front?.params ?? {};
  const keys = Object.keys({ ...shown, ...params });
  return front?.name === name && keys.every((key) => isSame(Reflect.get(shown, key), Reflect.get(params, key)));
}

/**
 * The root stack's rules on top of the navigator's own. On phones a quick second press can still hit a button whose
 * page is sliding in: it is ignored.
 */
export function shopRouter<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  let pushedAt = 0;
  return {
    getStateForAction(state, action, options) {
      const request: Action & Request = redirect(action);
      if (request.type === 'PUSH') {
        const isRecent = Date.now() - pushedAt < SLIDE_MS;
        if (isRecent && isInFront(state, request.payload ?? {})) return state;
        pushedAt = Date.now();
      }
      return original.getStateForAction(state, request, options);
    },
  };
}
