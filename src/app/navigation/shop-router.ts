import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { isTab } from '@/navigation/tabs';

interface Request extends NavigationAction {
  payload?: { name?: string; params?: object; pop?: boolean; merge?: boolean };
}

const opening = ['NAVIGATE', 'PUSH', 'REPLACE'];

/**
 * What a request for a screen means in this app: a tab is reached through `Main`, and a screen that is open already is
 * returned to and keeps its parameters unless new ones are given.
 */
export function redirect<Action extends Request>(action: Action): Action {
  const { name, params } = action.payload ?? {};
  if (!name || !opening.includes(action.type)) return action;
  return {
    ...action,
    payload: {
      ...action.payload,
      ...(isTab(name) && { name: 'Main', params: { screen: name, params } }),
      ...(action.type === 'NAVIGATE' && { pop: true, merge: params === undefined }),
    },
  };
}

type State = StackNavigationState<ParamListBase>;

/** The root stack's rules on top of the navigator's own. */
export const shopRouter = <Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => original.getStateForAction(state, redirect(action), options),
});
