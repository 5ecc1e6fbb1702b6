import type { ComponentType } from 'react';
import type { Load } from '@/basics/component-code';
import { allOverlays, allRoutes } from '@/navigation/features';
import { lazyComponent } from '@/ui/states/lazy-component';
import { ScreenFailed } from './ScreenFailed';
import { ScreenLoading } from './ScreenLoading';

// Screens take what their own route gives them.
// biome-ignore lint/suspicious/noExplicitAny: see above
export type Screen = ComponentType<any>;

const screens = new Map<string, Screen>();

/** The screen of a feature's route: the same component at every call. */
export function findScreen(name: string): Screen {
  const known = screens.get(name);
  if (known) return known;
  // Under an overlay the screen before it stays in sight.
  const waiting = allOverlays().includes(name) ? undefined : ScreenLoading;
  const screen = lazyComponent(allRoutes()[name] as Load, waiting, ScreenFailed);
  screens.set(name, screen);
  return screen;
}
