import type { SkinConcern } from '@/records/skin-analysis';

// What a concern is called in other systems. The first row whose stem the code holds counts.

const kinds = [
  { stem: 'fineline', word: 'FINELINES', promotion: 'FINE_LINES' },
  { stem: 'wrinkle', word: 'DEEPWRINKLES', promotion: 'WRINKLES' },
  { stem: 'firmness', word: 'LACKFIRMNESS', promotion: 'FIRMNESS' },
  { stem: 'pore', word: 'LARGEPORES', promotion: 'PORES' },
  { stem: 'pigmentation', word: 'DARKPIGMENTATION', promotion: 'PIGMENTATION' },
  { stem: 'radiance', word: 'LACKRADIANCE', promotion: 'RADIANCE' },
  { stem: 'acne', word: 'ACNE', promotion: 'ACNE' },
];

const views: { stem: string; event: string; image: number | 'acne' }[] = [
  { stem: 'pore', event: 'pores', image: 3 },
  { stem: 'wrinkle', event: 'wrinkles', image: 5 },
  { stem: 'firmness', event: 'firmness', image: 2 },
  { stem: 'radiance', event: 'radiance', image: 4 },
  { stem: 'acne', event: 'acne', image: 'acne' },
  { stem: 'pigmentation', event: 'pigmentation', image: 1 },
  { stem: 'finelines', event: 'finelines', image: 0 },
];

const rowOf = <Row extends { stem: string }>(rows: Row[], code: string | undefined) =>
  rows.find(({ stem }) => String(code ?? '').includes(stem));

/** The word that stands for the concern in catalogue codes. */
export const catalogueWordOf = (concernCode: string | undefined) => rowOf(kinds, concernCode)?.word ?? '';

export const getProductPromotionType = (concern?: SkinConcern) => rowOf(kinds, concern?.concernCode)?.promotion ?? '';

/** `key` is that of a result tab: "overall" or a concern's code. */
export const getAnalysisEventName = (key: string | undefined) =>
  key?.includes('overall') ? 'overall' : (rowOf(views, key)?.event ?? '');

/** Which annotation of the photo shows the concern; -1 for none. */
export const getImageIndex = (concern?: SkinConcern) => rowOf(views, concern?.concernCode)?.image ?? -1;
