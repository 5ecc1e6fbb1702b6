/** Hours go on beyond a day; a part of a second counts as a whole one. */
export function secondsToTime(total: number) {
  const seconds = Math.ceil(total);
  return { h: Math.floor(seconds / 3600), m: Math.floor((seconds % 3600) / 60), s: seconds % 60 };
}

/** At least two digits. */
export const addLeadingZeros = (n: number): string => String(n).padStart(2, '0');
