import type { JSXElementConstructor } from 'react';
import { fetchComponent, type Load } from '@/basics/component-code';
import type { RouteName, ScreenProps } from './routes';

/** `store` allows connected screens without own props, and TypeScript wants the two types to share a field. */
type Screen<Name extends RouteName> = JSXElementConstructor<ScreenProps<Name> & { store?: undefined }>;

/** Screens by route name. Each must accept its route's parameters. */
export type Screens = { [Name in RouteName]?: () => Promise<{ default: Screen<Name> }> };

/** What the caller knows besides the link itself. */
export interface LinkContext {
  /** Parameters for the screen that the link opens. */
  options?: Record<string, unknown>;
  /** A title, for screens that show one. */
  title?: string;
  isFromHomePage?: boolean;
  /** The link leads to the skin analysis and was pressed on the home page's floating button. */
  isBpFloatingButton?: boolean;
  /** Anybody may have written the link: it came by the address bar, another app, the clipboard or a message. */
  isFromOutside?: boolean;
  /** The link is one of a web page, which continues by itself where the app has nothing to show. */
  isFromWebView?: boolean;
  /** The market that the link names, which need not be the chosen one. */
  market?: string;
}

/** Where a link leads. */
export interface LinkTarget {
  /** The capitals at the head of the link's path, such as "PDP". */
  token: string;
  /** The screen that it opens, if that is known beforehand: a start with this link fetches its code early. */
  route?: RouteName;
  /** A guest is led through the sign-in first, and the link opens after it. */
  isForMembers?: boolean;
  /** Brings a shopper back who was away to pay, and is no new visit. */
  isReturn?: boolean;
  /**
   * Opens it, and changes nothing before the shopper has pressed something there. Returns false, or a promise of it,
   * when there is nothing under this id.
   */
  open(id: string, query: Record<string, string>, context: LinkContext): unknown;
}

/** Pages that are composed of modules, which features contribute. */
export type ModuleHost = 'home' | 'product' | 'bag' | 'checkout';

/** What a feature offers to the rest of the app. It is exported from the feature's feature.ts. */
export interface Feature {
  name: string;
  /** Screens by route name, loaded when they are first opened. */
  routes?: Screens;
  /** Those of its routes that are drawn over the screen below and let it show through. */
  overlays?: RouteName[];
  /**
   * Those of its routes whose parameters name what the page shows, or whom it calls back. Given parameters, they always
   * open on top; `navigate` returns to any other route that is open.
   */
  opensOnTop?: RouteName[];
  /** Nothing opens over its pages, or closes them, by itself: see `Interruptions`. */
  isUninterrupted?: boolean;
  /** Its pages are steps of signing in or up. */
  signsIn?: boolean;
  /** Those of its routes that take a payment or show its result. They stay open even after a sign-out. */
  payments?: RouteName[];
  links?: LinkTarget[];
  /** Runs once, before the first screen. */
  init?(): void;
  /** Modules by the id under which the page's layout names them. */
  modules?: Partial<Record<ModuleHost, Record<string, Load>>>;
}

const features: Feature[] = [];
// Collected once: the root stack looks up both for each of its two hundred screens.
let routes: Record<string, Load> = {};
let overlays: string[] = [];
let onTop = new Set<string>();
let uninterrupted = new Set<string>();
let signInSteps = new Set<string>();
let payments: string[] = [];

/** All names that a feature claims, each with its kind: "route Home", "link PDP", "home module Banner". */
const claimsOf = ({ routes: screens = {}, links = [], modules = {} }: Feature): string[] => [
  ...Object.keys(screens).map((name) => `route ${name}`),
  ...links.map(({ token }) => `link ${token}`),
  ...Object.entries(modules).flatMap(([host, ids]) => Object.keys(ids).map((id) => `${host} module ${id}`)),
];

/** Called once when the app starts, before the first screen. Throws when a name is taken twice: one would be lost. */
export function registerFeatures(all: Feature[]): void {
  const owners = new Map<string, string>();
  for (const feature of all) {
    for (const claim of claimsOf(feature)) {
      const owner = owners.get(claim);
      if (owner) throw new Error(`The ${claim} is registered twice: by ${owner} and by ${feature.name}`);
      owners.set(claim, feature.name);
    }
  }
  features.splice(0, features.length, ...all);
  routes = Object.assign({}, ...all.map((feature) => feature.routes));
  overlays = all.flatMap((feature) => feature.overlays ?? []);
  onTop = new Set(all.flatMap((feature) => feature.opensOnTop ?? []));
  payments = all.flatMap((feature) => feature.payments ?? []);
  const routesWith = (mark: 'isUninterrupted' | 'signsIn') =>
    new Set(all.flatMap((feature) => (feature[mark] ? Object.keys(feature.routes ?? {}) : [])));
  uninterrupted = routesWith('isUninterrupted');
  signInSteps = routesWith('signsIn');
}

export function initFeatures(): void {
  for (const feature of features) feature.init?.();
}

export const allRoutes = (): Record<string, Load> => routes;

/** For names that come from outside, in a link or a layout: whether the app has such a screen. */
export const hasScreen = (name: string): boolean => Object.hasOwn(allRoutes(), name);

/**
 * Prefetches the code of screens. One that fails to load is requested again when it is opened. A page that orders or
 * gives something away prefetches the one that shows the result: the connection may be gone by then.
 */
export async function fetchScreens(...names: RouteName[]): Promise<void> {
  const loads = names.flatMap((name) => allRoutes()[name] ?? []);
  await Promise.allSettled(loads.map(fetchComponent));
}

export const allOverlays = (): string[] => overlays;

export const opensOnTop = (name: string): boolean => onTop.has(name);
export const isUninterrupted = (name: string): boolean => uninterrupted.has(name);
export const isSignInStep = (name: string): boolean => signInSteps.has(name);
export const isPayment = (name: string): boolean => payments.includes(name);

export const allLinks = (): LinkTarget[] => features.flatMap((feature) => feature.links ?? []);

export const findLink = (token: string): LinkTarget | undefined => allLinks().find((link) => link.token === token);

export function modulesOf(host: ModuleHost): Record<string, Load> {
  return Object.assign({}, ...features.map((feature) => feature.modules?.[host]));
}
