/** Phones have no page with a language. See the twin of this file. */
export function setPageLanguage(_tag: string): void {}
