import type { SkinAnswers } from '@/records/skin-analysis';
import { concerns, ranges } from './concerns';

/** How oily each skin type is. */
export const oiliness = new Map([
  ['very_dry', -2],
  ['dry', -1],
  ['normal', 0],
  ['combination', 1],
  ['oily', 2],
]);

type Weights = [start: number, perDecade: number, oil: number, dryness: number, sensitivity: number];

/** A concern's score at the age of twenty with normal skin, and what reduces it. */
const weights: Record<string, Weights> = {
  finelines: [9.1, 1.1, 0, 1.3, 0.2],
  wrinkles: [9.6, 1.1, 0, 0.5, 0],
  firmness: [9, 1, 0, 0.3, 0],
  pores: [7.2, 0.2, 2, -0.5, 0],
  pigmentation: [7.8, 1, 0, 0, 1],
  radiance: [5.2, 0.3, -0.9, 0.6, 0.5],
  acne: [7.9, -0.4, 2.1, -0.3, 1.1],
};

/** There is no image analysis: the scores follow from the answers, and `face` only shifts each by up to 0.3. */
export function analyse({ age, skinType, skinSensitive }: SkinAnswers, face: string) {
  const seed = [...face.slice(-200)].reduce((sum, letter) => sum + letter.charCodeAt(0), face.length);
  const oil = oiliness.get(skinType) ?? 0;
  const scored = concerns.map(({ code }, at) => {
    const [start, perDecade, ofOil, ofDryness, ofSensitivity] = weights[code] as Weights;
    const loss =
      (perDecade * (age - 20)) / 10 +
      ofOil * Math.max(0, oil) +
      ofDryness * Math.max(0, -oil) +
      (skinSensitive === 'yes' ? ofSensitivity : 0);
    const shift = (((seed + at * 5) % 7) - 3) / 10;
    const percentScore = Math.round(Math.min(9.8, Math.max(1.5, start - loss + shift)) * 10) / 10;
    const range = ranges.find(({ upTo }) => percentScore <= upTo);
    return { concernCode: code, percentScore, concernRangeCode: `CONCERN_RANGE_${range?.word}` };
  });
  const mean = scored.reduce((sum, { percentScore }) => sum + percentScore, 0) / scored.length;
  return { calculatedAge: Math.round(age + (6.4 - mean) * 2), overallScore: Math.round(mean * 10), concerns: scored };
}
