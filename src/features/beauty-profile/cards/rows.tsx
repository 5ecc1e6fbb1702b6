import type { ComponentType } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { ExploreVeduzevidadi } from './colour-of-the-year/ExploreVeduzevidadi';
import { FoundationFinderCard } from './foundation/FoundationFinderCard';
import { MakeupHotPicks } from './hot-picks/MakeupHotPicks';
import { Purchased } from './purchases/Purchased';
import { RecentlyFavourited } from './purchases/RecentlyFavourited';
import { TintlyModule } from './tintly/TintlyModule';
import type { CardProps, SelfClickPopupProps, SkinTonePopupProps, SkinTypePopupProps } from './types';

export type CardName =
  | 'purchased'
  | 'beautyTips'
  | 'recentlyFavourited'
  | 'glowscanLab'
  | 'foundationFinder'
  | 'tintly'
  | 'colourOfTheYear'
  | 'makeupHotPicks';

/** The cards that load and draw themselves, with what each is given. `page/section-order.ts` places them. */
export const cards: Partial<Record<CardName, ComponentType<CardProps>>> = {
  purchased: Purchased,
  recentlyFavourited: RecentlyFavourited,
  foundationFinder: ({ tagging }) => <FoundationFinderCard pageData={tagging} />,
  tintly: ({ tagging }) =>
    BuConfigFlags.isShowBeautyProfileTintly() && (
      <TintlyModule tintlyData={tagging?.tintly} theme={tagging?.weather?.theme} />
    ),
  colourOfTheYear: ExploreVeduzevidadi,
  makeupHotPicks: MakeupHotPicks,
};

export const pieces: {
  SkinTonePopup?: ComponentType<SkinTonePopupProps>;
  SkinTypePopup?: ComponentType<SkinTypePopupProps>;
  SelfClickPopup?: ComponentType<SelfClickPopupProps>;
  SeasonAnimation?: ComponentType<{ seasonalResult: string | undefined }>;
} = {};
