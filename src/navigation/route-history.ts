import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** Which screens were in front. The root stack writes it, after each change. */
export const RouteHistory: {
  currentState?: State;
  previousState?: State;
  /** The previous page: for a screen that is just being created, the one the shopper comes from. */
  prevRouteName?: string;
} = {};

/** The name of the screen in front; inside the tabs, the tab's. */
export function getActiveRouteName(state: State | undefined): string {
  const route = state?.routes[state.index ?? state.routes.length - 1];
  if (!route) return '';
  return route.state ? getActiveRouteName(route.state) : route.name;
}

/** How many steps back are possible: one for each covered screen, and one from another tab to the first. */
export function countStepsBack(state: State | undefined): number {
  if (!state) return 0;
  const own = state.type === 'tab' ? Math.min(state.index ?? 0, 1) : state.routes.length - 1;
  return state.routes.reduce((steps: number, route) => steps + countStepsBack(route.state), own);
}

/** The keys of all open pages and tabs. */
export const openPages = (state: State | undefined): string[] =>
  state?.routes.flatMap(({ key = '', state: inner }) => [key, ...openPages(inner)]) ?? [];
