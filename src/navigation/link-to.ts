import type { LinkTarget } from './features';
import { NavigationService } from './navigation-service';
import type { ParamsArgument, RouteName, Routes } from './routes';
import { isTab } from './tabs';

/** What a screen is given for the id and the query of a link; false when they name nothing. */
export type ForLink<Name extends RouteName> = (id: string, query: Record<string, string>) => Routes[Name] | false;

/** A link that does no more than open a screen. Where the route needs parameters, `forLink` must give them. */
export function linkTo<Name extends RouteName>(
  token: string,
  route: Name,
  ...[forLink]: undefined extends Routes[Name] ? [forLink?: ForLink<Name>] : [forLink: ForLink<Name>]
): LinkTarget {
  // What the caller adds is only known at run time.
  const asArgument = (params: object | undefined) => [params] as ParamsArgument<Name>;
  return {
    token,
    route,
    open(id, query, { options, title, isBpFloatingButton }) {
      const own = forLink?.(id, query);
      if (own === false) return false;
      if (isTab(route)) return NavigationService.navigate(route, ...asArgument(own ? { ...own, ...options } : options));
      const params = { ...own, ...(title && { title }), ...(isBpFloatingButton && { isBpFloatingButton }), ...options };
      // A product opened from another product's page goes on top of it: Back returns there.
      return NavigationService.push(route, ...asArgument(params));
    },
  };
}
