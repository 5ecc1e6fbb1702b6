import type { Load } from '@/navigation/features';

/**
 * The modules of the home that this feature draws, by name (`webForAppNameMap` says which layout entries they serve).
 * Other features add theirs under `modules.home` in their feature.ts.
 */
export const homeModules: Record<string, Load> = {
  TextModule: () => import('./TextModule'),
};
