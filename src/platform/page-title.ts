/** Only browsers show a title outside the page: see the twin of this file. */
export const addPageTitle =
  (_title: string): (() => void) =>
  () =>
    undefined;

/** Phones keep their screen readers on the page by themselves. */
export const handFocusToPage = (_control: unknown): void => undefined;
