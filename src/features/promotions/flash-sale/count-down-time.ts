/** Hours go on beyond a day; a part of a second counts as a whole one. */
export const secondsToTime = (total: number) => ({
  h: Math.floor(total / 3600),
  m: Math.floor((total % 3600) / 60),
  s: Math.ceil(total % 60),
});

/** At least two digits. */
export const addLeadingZeros = (n: number): string => String(n).padStart(2, '0');
