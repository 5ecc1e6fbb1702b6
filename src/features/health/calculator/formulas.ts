import { Colors } from '@/ui/tokens/colors';

export interface Range {
  minimum: number;
  maximum: number;
}

export const ranges = {
  age: { minimum: 1, maximum: 120 },
  weight: { minimum: 1, maximum: 200 },
  height: { minimum: 1, maximum: 250 },
} satisfies Record<string, Range>;

/** Rounds off floating-point errors: 1.1 - 1 is 0.1. */
const exact = (value: number) => Number(value.toPrecision(12));

/** The value of a field, after a step if given. Indonesian and Vietnamese keyboards type a decimal comma. */
export function commit(typed: string | number, { minimum, maximum }: Range, step = 0): number {
  const value = Number(String(typed).replace(',', '.'));
  return exact(Math.min(maximum, Math.max(minimum, (Number.isNaN(value) ? minimum : value) + step)));
}

/** The body-mass index, to two decimals. */
export const bmiOf = (weight: number, height: number): number =>
  Number(((weight / (height * height)) * 10_000).toFixed(2));

/** The basal metabolic rate in kilocalories a day, after Mifflin and St Jeor. */
export const bmrOf = (body: { weight: number; height: number; age: number; isFemale: boolean }): number =>
  exact(10 * body.weight + 6.25 * body.height - 5 * body.age + (body.isFemale ? -161 : 5));

/** `ink` is the text colour on the band's own colour. */
export const bands = [
  { from: 0, label: 'bmi_underweight', range: '<18.5', color: Colors.deepBlue, ink: 'textOnDark' },
  { from: 18.5, label: 'bmi_normal', range: '18.5-25', color: Colors.aquaBlueTwo, ink: 'text' },
  { from: 25, label: 'bmi_overweight', range: '25-30', color: Colors.uglyYellowTwo, ink: 'textOnDark' },
  { from: 30, label: 'bmi_obese1', range: '30-35', color: Colors.ratingStarYellow, ink: 'text' },
  { from: 35, label: 'bmi_obese2', range: '>35', color: Colors.strongPinkThree, ink: 'textOnDark' },
] as const;

export const bandOf = (bmi: number) => bands.filter(({ from }) => bmi >= from).at(-1) ?? bands[0];
