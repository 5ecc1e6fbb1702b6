/** Only browsers show a title outside the page: see the twin of this file. */
export const addPageTitle =
  (_title: string): (() => void) =>
  () =>
    undefined;
