import type { ComponentType } from 'react';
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
};

export const pieces: {
  SkinTonePopup?: ComponentType<SkinTonePopupProps>;
  SkinTypePopup?: ComponentType<SkinTypePopupProps>;
  SelfClickPopup?: ComponentType<SelfClickPopupProps>;
  SeasonAnimation?: ComponentType<{ seasonalResult: string | undefined }>;
} = {
};
