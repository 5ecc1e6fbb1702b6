import type { ComponentType } from 'react';
import { allRoutes } from '@/navigation/features';
import { lazyComponent } from '@/ui/lazy-component';

// Screens take what their own route gives them.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Screen = ComponentType<any>;

const screens = new Map<string, Screen>();

/** The screen that a feature offers under this name: the same component at every call. */
export function findScreen(name: string): Screen | undefined {
  const load = allRoutes()[name];
  if (load && !screens.has(name)) screens.set(name, lazyComponent(load));
  return screens.get(name);
}
