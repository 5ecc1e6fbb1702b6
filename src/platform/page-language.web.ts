/** Screen readers choose their voice by it, and the browser its Chinese letter forms and its line breaks. */
export function setPageLanguage(tag: string): void {
  document.documentElement.lang = tag;
}
