import type { ComponentType } from 'react';
import { allOverlays, allRoutes } from '@/navigation/features';
import { lazyComponent } from '@/ui/states/lazy-component';
import { ScreenWaiting } from './ScreenWaiting';

// Screens take what their own route gives them.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Screen = ComponentType<any>;

const screens = new Map<string, Screen>();

/** The screen that a feature offers under this name: the same component at every call. */
export function findScreen(name: string): Screen | undefined {
  const load = allRoutes()[name];
  // Under an overlay the screen before it stays in sight.
  const waiting = allOverlays().includes(name) ? undefined : ScreenWaiting;
  if (load && !screens.has(name)) screens.set(name, lazyComponent(load, waiting));
  return screens.get(name);
}
