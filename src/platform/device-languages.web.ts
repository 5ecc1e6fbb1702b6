/**
 * Uses the browser's own list: the phones' module also determines calendars and number formats, which slows the start.
 */
export const deviceLanguages = (): string[] => [...navigator.languages];

export const deviceCountry = (): string => /-([A-Z]{2})\b/.exec(navigator.language)?.[1] ?? '';
