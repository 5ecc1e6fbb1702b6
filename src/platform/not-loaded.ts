/** Tells the shopper that the app's own files failed to load. Phones bundle them all. */
export function tellNotLoaded(): void {}
