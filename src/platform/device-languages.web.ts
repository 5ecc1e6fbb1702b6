/** Asked of the browser itself: the phones' module also works out calendars and number formats, which slows the start. */
export const deviceLanguages = (): string[] => [...navigator.languages];

export const deviceCountry = (): string => /-([A-Z]{2})\b/.exec(navigator.language)?.[1] ?? '';
