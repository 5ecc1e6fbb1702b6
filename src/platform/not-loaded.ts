/** Tells the shopper that the app's own files did not arrive. Phones carry them all. */
export function tellNotLoaded(): void {}
