import type { NativeStackNavigationProp } from '@react-navigation/native-stack';

/**
 * Every route of the app with its parameters. Each feature adds its own in its routes.ts:
 *
 *     declare module '@/navigation/routes' {
 *       interface Routes {
 *         Receipt: { orderCode: string }; // needs parameters
 *         Orders: { tab?: number } | undefined; // may have some
 *         Help: undefined; // has none
 *       }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging, which a type does not allow
export interface Routes {}

export type RouteName = keyof Routes;

/** The parameters of a route, without the `undefined` of one that can do without. */
export type ParamsOf<Name extends RouteName> = NonNullable<Routes[Name]>;

/** What follows a route's name in a call. It may be left out only where the route can do without parameters. */
export type ParamsArgument<Name extends RouteName> = undefined extends Routes[Name]
  ? [params?: Routes[Name]]
  : [params: Routes[Name]];

/** The same as a field of an object. */
export type ParamsField<Name extends RouteName> = undefined extends Routes[Name]
  ? { params?: Routes[Name] }
  : { params: Routes[Name] };

/** Any one route with the parameters that belong to it. */
export type RouteEntry = { [Name in RouteName]: { name: Name } & ParamsField<Name> }[RouteName];

/** `Routes` as the navigator wants it: an interface does not count as a record. */
type ParamList = { [Name in RouteName]: Routes[Name] };

/** The navigator of a screen, for components that get it passed on. */
export type ScreenNavigation = NativeStackNavigationProp<ParamList>;

/** The props of a screen. One that is registered under two names takes `ScreenProps<'Cart' | 'checkout_my_cart'>`. */
export interface ScreenProps<Name extends RouteName> {
  route: { key: string; name: Name; params: Routes[Name] };
  navigation: ScreenNavigation;
}
