/** The notice is in public/index.html, where it needs no file of the app. */
export const tellNotLoaded = (): void => (window as unknown as { tellNotLoaded(): void }).tellNotLoaded();
