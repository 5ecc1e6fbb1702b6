const uvCodes = new Map([
  ['H', 'BP_UV_HOT'],
  ['HU', 'BP_UV_HIGH'],
  ['C', 'BP_UV_COOL'],
]);

/** The catalogue entry of the UV chip: its message is the colour, its button text the label. */
export const uvCodeOf = (uvLabel = '') => uvCodes.get(uvLabel) ?? '';

/** The integer part with its unit; nothing for what is not a number. */
export function wholeNumber(value: number | string | undefined, unit: string): string {
  const whole = Number.parseInt(String(value), 10);
  return Number.isNaN(whole) ? '' : `${whole}${unit}`;
}

export const excerptOf = (advice: string) => advice && `${[...advice].slice(0, 70).join('')}...`;
