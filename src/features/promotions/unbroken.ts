/** Keeps a date on one line, with no-break spaces. */
export const unbroken = (date: string): string => date.replaceAll(' ', '\u00a0');
