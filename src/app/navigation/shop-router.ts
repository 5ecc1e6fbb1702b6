import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { isValidElement } from 'react';
import { opensOnTop } from '@/navigation/features';
import { shownTabs } from '../main/main-tabs';

interface Request extends NavigationAction {
  payload?: { name?: string; params?: object; pop?: boolean; merge?: boolean };
}

const opening = ['NAVIGATE', 'PUSH', 'REPLACE'];

/**
 * Translates a request for a screen: a tab is reached through `Main`, unless the present layout lacks it; a screen that
 * is already open is returned to, keeping its parameters unless new ones are given. A route that `opensOnTop` is opened
 * once more instead: the earlier page shows something else, and the shopper comes back to those above it.
 */
export function redirect<Action extends Request>(action: Action): Action {
  const { name, params } = action.payload ?? {};
  if (!name || !opening.includes(action.type)) return action;
  if (action.type === 'NAVIGATE' && params && opensOnTop(name)) return { ...action, type: 'PUSH' };
  return {
    ...action,
    payload: {
      ...action.payload,
      ...(shownTabs().some((tab) => tab === name) && { name: 'Main', params: { screen: name, params } }),
      ...(action.type === 'NAVIGATE' && { pop: true, merge: params === undefined }),
    },
  };
}

type State = StackNavigationState<ParamListBase>;

/** About as long as a page takes to slide over the button that opened it. */
const SLIDE_MS = 500;

/** Callbacks and elements differ for each press. */
const isOfPress = (value: unknown) => typeof value === 'function' || isValidElement(value);
const isSame = (one: unknown, other: unknown) =>
  one === other || (isOfPress(one) && isOfPress(other)) || JSON.stringify(one) === JSON.stringify(other);

/** Whether the screen in front is what the request would open. */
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
        if ((isRecent || action.type === 'NAVIGATE') && isInFront(state, request.payload ?? {})) return state;
        pushedAt = Date.now();
      }
      return original.getStateForAction(state, request, options);
    },
  };
}
