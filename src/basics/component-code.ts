import type { ComponentType } from 'react';

// Every component takes properties of its own; the host that shows it knows them.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type AnyComponent = ComponentType<any>;
/** Fetches a component when it is first needed: `() => import('./screens/Home')`. */
export type Load = () => Promise<{ default: AnyComponent }>;

const fetched = new WeakMap<Load, AnyComponent>();

/** Fetches the component's code. From then on it can be rendered without a wait. */
export async function fetchComponent(load: Load): Promise<void> {
  if (!fetched.has(load)) fetched.set(load, (await load()).default);
}

export const fetchedComponent = (load: Load): AnyComponent | undefined => fetched.get(load);
