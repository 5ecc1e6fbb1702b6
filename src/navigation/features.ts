import type { ComponentType } from 'react';
import type { Store } from 'redux';
import type { RootState } from '@/store/root-reducer';

// Every screen and module takes properties of its own; the host that shows it knows them.
// biome-ignore lint/suspicious/noExplicitAny: see above
type AnyComponent = ComponentType<any>;
/** Fetches a component when it is first needed: `() => import('./screens/Home')`. */
export type Load = () => Promise<{ default: AnyComponent }>;

/** What the place where a link was pressed knows beside the link. */
export interface LinkContext {
  /** Parameters for the screen that the link opens. */
  options?: Record<string, unknown>;
  /** A title, for screens that show one. */
  title?: string;
  isFromHomePage?: boolean;
  /** The link leads to the skin analysis and was pressed on the home page's floating button. */
  isBpFloatingButton?: boolean;
}

/** Where a link leads. */
export interface LinkTarget {
  /** The capitals at the head of the link's path, such as "PDP". */
  token: string;
  /** Opens it. Answers false, at once or later, when there is nothing under this id. */
  open(id: string, query: Record<string, string>, context: LinkContext): unknown;
}

/** Pages that are stacked from modules, which features add to. */
export type ModuleHost = 'home' | 'product' | 'bag' | 'checkout';

/** What a feature offers to the rest of the app. Each feature exports one from its feature.ts. */
export interface Feature {
  name: string;
  /** Screens by route name, loaded when they are first opened. */
  routes?: Record<string, Load>;
  /** Those of its routes that let the screen below show through. */
  overlays?: string[];
  links?: LinkTarget[];
  /** Hands the store to the feature's services, once, before the first screen. */
  initStore?(store: Store<RootState>): void;
  /** Modules by the id under which the page's layout names them. */
  modules?: Partial<Record<ModuleHost, Record<string, Load>>>;
}

const features: Feature[] = [];

/** Called once for each feature when the app starts, before the first screen. */
export function registerFeatures(all: Feature[]): void {
  features.splice(0, features.length, ...all);
}

export function initFeatures(store: Store<RootState>): void {
  for (const feature of features) feature.initStore?.(store);
}

export function allRoutes(): Record<string, Load> {
  return Object.assign({}, ...features.map((feature) => feature.routes));
}

/** Fetches screens ahead of their opening. One that does not arrive is asked for again when it is opened. */
export async function fetchScreens(...names: string[]): Promise<void> {
  await Promise.allSettled(names.map((name) => allRoutes()[name]?.()));
}

export const allOverlays = (): string[] => features.flatMap((feature) => feature.overlays ?? []);

export function findLink(token: string): LinkTarget | undefined {
  return features.flatMap((feature) => feature.links ?? []).find((link) => link.token === token);
}

export function modulesOf(host: ModuleHost): Record<string, Load> {
  return Object.assign({}, ...features.map((feature) => feature.modules?.[host]));
}
