/** Phones have no title outside the page. See the twin of this file. */
export const addPageTitle =
  (_title: string): (() => void) =>
  () =>
    undefined;
