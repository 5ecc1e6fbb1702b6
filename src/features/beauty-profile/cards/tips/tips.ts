const uvCodes = new Map([
  ['H', 'BP_UV_HOT'],
  ['HU', 'BP_UV_HIGH'],
  ['C', 'BP_UV_COOL'],
]);

/** Whether a weather's theme is the dark one, which needs light texts. */
export const isNight = (theme: number | undefined): boolean => theme === 5;

/** The catalogue entry of the UV chip: its message is the colour, its button text the label. */
export const uvCodeOf = (uvLabel = '') => uvCodes.get(uvLabel) ?? '';

/** The integer part with its unit; nothing for what is not a number. */
export function wholeNumber(value: number | string | undefined, unit: string): string {
  const whole = Number.parseInt(String(value), 10);
  return Number.isNaN(whole) ? '' : `${whole}${unit}`;
}

export const excerptOf = (advice: string) => advice && `${[...advice].slice(0, 70).join('')}...`;
