/** Screen readers choose their voice by it, and the browser its Chinese glyphs and its line breaks. */
export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
}
