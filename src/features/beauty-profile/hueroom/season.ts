import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { SeasonalColor } from '@/records/beauty-profile';
import { ask } from '@/store/ask';
import { dispatch } from '@/store/current-store';
import { LocalStorage } from '@/store/local-storage';
import { SkinAnalysisActions } from '@/store/skin-analysis/actions';
import type { HueroomParams } from '../routes';

type Gradient = readonly [start: string, end: string];

const spring: Gradient = ['rgba(47, 231, 204, 1)', 'rgba(165, 228, 61, 1)'];
const gradients = new Map<string, Gradient>([
  ['DAZZLING_SUMMER', ['rgba(255, 155, 1, 1)', 'rgba(255, 233, 1, 1)']],
  ['AMBER_FALL', ['rgba(255, 39, 8, 1)', 'rgba(233, 151, 105, 1)']],
  ['ENCHANTED_WINTER', ['rgba(80, 255, 244, 1)', 'rgba(182, 217, 197, 1)']],
]);

export const gradientOf = (season: string): Gradient => gradients.get(season) ?? spring;

/** The catalogue holds every text, picture and colour of the page once for each season. */
export const seasonText = (season: string, name: string): string =>
  MessageCatalogue.getMessage(`BP.HUEROOM_${name}_${season}`);

export const paletteOf = (season: string): string[] =>
  Array.from({ length: 20 }, (_, at) => seasonText(season, `WE_SUGGEST_COLOR_${at + 1}`));

/** The result of the route's analysis, else of the stored one, else the result in the route's parameters. */
export async function loadSeasonalColor(params: HueroomParams): Promise<SeasonalColor | null | undefined> {
  const analysisId = params.analysisId || (await LocalStorage.getItem('analysisId'));
  if (!analysisId) return params.seasonalColor;
  const reply = await ask((onSuccess, onFailure) =>
    SkinAnalysisActions.getSeasonalColorResult({ analysisId }, onSuccess, onFailure),
  );
  // The summary loads the new result into the store, for the beauty profile.
  if (reply) dispatch(SkinAnalysisActions.getGlowscanBeautyProfilepage({ key: 'tagging' }));
  return reply?.data;
}
