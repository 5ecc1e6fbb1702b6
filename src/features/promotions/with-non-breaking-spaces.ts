/** Keeps a date on one line, with no-break spaces. */
export const withNonBreakingSpaces = (date: string): string => date.replaceAll(' ', '\u00a0');
