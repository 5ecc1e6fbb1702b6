import type { ComponentType } from 'react';
import { ExploreVeduzevidadi } from './colour-of-the-year/ExploreVeduzevidadi';
import { FoundationFinderCard } from './foundation/FoundationFinderCard';
import { MakeupHotPicks } from './hot-picks/MakeupHotPicks';
import { GlowscanLab } from './lab/GlowscanLab';
import { Purchased } from './purchases/Purchased';
import { RecentlyFavourited } from './purchases/RecentlyFavourited';
import { TintlyModule } from './tintly/TintlyModule';
import { BeautyTips } from './tips/BeautyTips';
import type { CardProps } from './types';

export type CardName =
  | 'purchased'
  | 'beautyTips'
  | 'recentlyFavourited'
  | 'glowscanLab'
  | 'foundationFinder'
  | 'tintly'
  | 'colourOfTheYear'
  | 'makeupHotPicks';

/** Cards that load their own data, with their props. `page/section-order.ts` places them. */
export const cards: Record<CardName, ComponentType<CardProps>> = {
  beautyTips: ({ tagging }) => <BeautyTips weather={tagging?.weather ?? {}} />,
  glowscanLab: GlowscanLab,
  purchased: Purchased,
  recentlyFavourited: RecentlyFavourited,
  foundationFinder: ({ tagging }) => <FoundationFinderCard pageData={tagging} />,
  tintly: ({ tagging }) => <TintlyModule tintlyData={tagging?.tintly} theme={tagging?.weather?.theme} />,
  colourOfTheYear: ExploreVeduzevidadi,
  makeupHotPicks: MakeupHotPicks,
};
