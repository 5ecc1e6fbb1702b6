/** The largest number not above the value that has so many decimals: 120.9 gives 120. Texts are read as numbers. */
export function floor10(value: number | string | undefined, decimals = 0): number {
  const number = Number(value) || 0;
  const unit = 10 ** decimals;
  return Math.floor(number * unit) / unit;
}
