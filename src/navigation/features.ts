import type { ComponentType } from 'react';

// Every screen and module takes properties of its own; the host that shows it knows them.
// biome-ignore lint/suspicious/noExplicitAny: see above
type AnyComponent = ComponentType<any>;
type Lazy<Component> = () => Promise<{ default: Component }>;

/** Where a link leads: the route to open, or a function that opens it. */
export interface LinkTarget {
  /** The capitals at the head of the link's path, such as "PDP". */
  token: string;
  open(id: string, query: Record<string, string>): void;
}

/** Pages that are stacked from modules, which features add to. */
export type ModuleHost = 'home' | 'product' | 'bag' | 'checkout';

/** What a feature offers to the rest of the app. Each feature exports one from its index.ts. */
export interface Feature {
  name: string;
  /** Screens by route name, loaded when they are first opened. */
  routes?: Record<string, Lazy<AnyComponent>>;
  links?: LinkTarget[];
  /** Modules by the id under which the page's layout names them. */
  modules?: Partial<Record<ModuleHost, Record<string, Lazy<AnyComponent>>>>;
}

const features: Feature[] = [];

/** Called once for each feature when the app starts, before the first screen. */
export function registerFeatures(all: Feature[]): void {
  features.splice(0, features.length, ...all);
}

export function findRoute(name: string): Lazy<AnyComponent> | undefined {
  return features.find((feature) => feature.routes?.[name])?.routes?.[name];
}

export function allRoutes(): Record<string, Lazy<AnyComponent>> {
  return Object.assign({}, ...features.map((feature) => feature.routes));
}

export function findLink(token: string): LinkTarget | undefined {
  return features.flatMap((feature) => feature.links ?? []).find((link) => link.token === token);
}

export function modulesOf(host: ModuleHost): Record<string, Lazy<AnyComponent>> {
  return Object.assign({}, ...features.map((feature) => feature.modules?.[host]));
}
