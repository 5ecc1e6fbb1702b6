import type { NavigationState, PartialState } from '@react-navigation/native';

type State = NavigationState | PartialState<NavigationState>;

/** Which screens were in front. The root stack writes it, after each change. */
export const RouteHistory: {
  currentState?: State;
  previousState?: State;
  /** The page that was in front after the last change. */
  prevRouteName?: string;
} = {};

/** The name of the screen in front; inside the tabs, the tab's. */
export function getActiveRouteName(state: State | undefined): string {
  return getRouteName(state?.routes[state.index ?? state.routes.length - 1]);
}

function getRouteName(route: State['routes'][number] | undefined): string {
  if (!route) return '';
  return route.state ? getActiveRouteName(route.state) : route.name;
}

/** The name of the page that the one with this key covers: the shopper has come from there. */
export function getPageBelow(state: State | undefined, key: string): string {
  const routes = state?.routes ?? [];
  return getRouteName(routes[routes.findIndex((route) => route.key === key) - 1]);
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
