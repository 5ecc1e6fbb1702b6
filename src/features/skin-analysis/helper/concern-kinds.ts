import type { SkinConcern } from '@/records/skin-analysis';

// A concern's names in other systems. The first row whose stem is contained in the code is used.

const kinds = [
  { stem: 'fineline', word: 'FINELINES', promotion: 'FINE_LINES' },
  { stem: 'wrinkle', word: 'DEEPWRINKLES', promotion: 'WRINKLES' },
  { stem: 'firmness', word: 'LACKFIRMNESS', promotion: 'FIRMNESS' },
  { stem: 'pore', word: 'LARGEPORES', promotion: 'PORES' },
  { stem: 'pigmentation', word: 'DARKPIGMENTATION', promotion: 'PIGMENTATION' },
  { stem: 'radiance', word: 'LACKRADIANCE', promotion: 'RADIANCE' },
  { stem: 'acne', word: 'ACNE', promotion: 'ACNE' },
];

const eventNames = [
  { stem: 'overall', event: 'overall' },
  { stem: 'pore', event: 'pores' },
  { stem: 'wrinkle', event: 'wrinkles' },
  { stem: 'firmness', event: 'firmness' },
  { stem: 'radiance', event: 'radiance' },
  { stem: 'acne', event: 'acne' },
  { stem: 'pigmentation', event: 'pigmentation' },
  { stem: 'finelines', event: 'finelines' },
];

const rowOf = <Row extends { stem: string }>(rows: Row[], code: string | undefined) =>
  rows.find(({ stem }) => String(code ?? '').includes(stem));

/** The word for the concern in catalogue codes. */
export const catalogueWordOf = (concernCode: string | undefined) => rowOf(kinds, concernCode)?.word ?? '';

export const getProductPromotionType = (concern?: SkinConcern) => rowOf(kinds, concern?.concernCode)?.promotion ?? '';

/** `key` is that of a result tab: "overall" or a concern's code. */
export const getAnalysisEventName = (key: string | undefined) => rowOf(eventNames, key)?.event ?? '';

// No screen uses these yet.

const images: { stem: string; index: number | 'acne' }[] = [
  { stem: 'pore', index: 3 },
  { stem: 'wrinkle', index: 5 },
  { stem: 'firmness', index: 2 },
  { stem: 'radiance', index: 4 },
  { stem: 'acne', index: 'acne' },
  { stem: 'pigmentation', index: 1 },
  { stem: 'finelines', index: 0 },
];

/** The picture that marks the concern on the photo; -1 for none. */
export const getImageIndex = (concern?: SkinConcern) => rowOf(images, concern?.concernCode)?.index ?? -1;
