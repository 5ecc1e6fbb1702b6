import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { CommonActions, StackActions } from '@react-navigation/routers';
import { hasScreen } from './features';
import type { ParamsArgument, RouteEntry, RouteName } from './routes';

type Navigator = NavigationContainerRef<ParamListBase>;

/** Where the root stack attaches its navigator. */
const navigationRef: { current: Navigator | null } = { current: null };
/** Set while the root stack can take requests. */
const isMountedRef = { current: false };

/** Requests before the first screen are dropped. */
function act(request: (navigator: Navigator) => void): void {
  if (!isMountedRef.current || !navigationRef.current) return;
  try {
    request(navigationRef.current);
  } catch {
    // A caller that outlived its screen asked for something that no longer exists.
  }
}

/** Navigation for code outside the screens. Does nothing while there is no navigator. */
export const NavigationService = {
  navigationRef,
  isMountedRef,

  /** The name of the screen in front; inside the tabs, the tab's. */
  currentRouteName(): RouteName | undefined {
    if (!isMountedRef.current) return undefined;
    return navigationRef.current?.getCurrentRoute()?.name as RouteName | undefined;
  },

  /** Goes to the route; returns to it when it is already open, unless the route `opensOnTop`. */
  navigate<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
    act((navigator) => navigator.dispatch(CommonActions.navigate(name, params)));
  },

  /** Opens the route once more, on top. */
  push<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
    act((navigator) => navigator.dispatch(StackActions.push(name, params)));
  },

  /**
   * Opens a route whose name came from outside, from a link or a backend's layout. Returns false, and opens nothing,
   * when no feature has such a screen. These parameters are not type-checked.
   */
  pushNamed(name: string, params?: object): boolean {
    if (!hasScreen(name)) return false;
    act((navigator) => navigator.dispatch(StackActions.push(name, params)));
    return true;
  },

  replace<Name extends RouteName>(name: Name, ...[params]: ParamsArgument<Name>): void {
    // A second failure must not replace the page that shows the first one.
    const failing = NavigationService.currentRouteName() === 'SplashFailPage';
    if (failing && (name === 'SplashFailPage' || name === 'Home')) return;
    act((navigator) => navigator.dispatch(StackActions.replace(name, params)));
  },

  /** Replaces all open screens. */
  reset(state: { index: number; routes: RouteEntry[] }): void {
    act((navigator) => navigator.resetRoot(state));
  },

  pop(count?: number): void {
    act((navigator) => navigator.dispatch(StackActions.pop(count)));
  },

  popToTop(): void {
    act((navigator) => navigator.dispatch(StackActions.popToTop()));
  },

  goBack(): void {
    act((navigator) => navigator.dispatch(CommonActions.goBack()));
  },
};
