import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';
import { CrashReporting } from '@/analytics/crash-reporting';
import { isTab } from '@/navigation/tabs';

/** Shown in the place of a screen that no feature offers. */
export const notAvailable = 'NotAvailable';

interface Request extends NavigationAction {
  payload?: { name?: string; params?: object; pop?: boolean; merge?: boolean };
}

const opening = ['NAVIGATE', 'PUSH', 'REPLACE'];

/**
 * What a request for a screen means in this app: a tab is reached through `Main`, a screen that is open already is
 * returned to and keeps its parameters unless new ones are given, and one that no feature offers is reported.
 * With `tellsUnknown` a page says so too.
 */
export function redirect<Action extends Request>(routeNames: string[], action: Action, tellsUnknown: boolean): Action {
  const { name, params } = action.payload ?? {};
  if (!name || !opening.includes(action.type)) return action;
  let payload = { ...action.payload };
  if (isTab(name)) {
    payload = { ...payload, name: 'Main', params: { screen: name, params } };
  } else if (!routeNames.includes(name)) {
    // The name alone: parameters may hold secrets.
    CrashReporting.captureWarning(`No screen for the route ${name}`);
    if (tellsUnknown) payload = { ...payload, name: notAvailable, params: { name } };
  }
  if (action.type === 'NAVIGATE') payload = { ...payload, pop: true, merge: params === undefined };
  return { ...action, payload };
}

type State = StackNavigationState<ParamListBase>;

/** The root stack's rules on top of the navigator's own. */
export const shopRouter =
  (tellsUnknown: boolean) =>
  <Action extends NavigationAction>(original: Router<State, Action>): Partial<Router<State, Action>> => ({
    getStateForAction: (state, action, options) =>
      original.getStateForAction(state, redirect(state.routeNames, action, tellsUnknown), options),
  });
