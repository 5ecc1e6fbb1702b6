/** Phones have no page whose language could be named. See the twin of this file. */
export function setPageLanguage(_tag: string): void {}
