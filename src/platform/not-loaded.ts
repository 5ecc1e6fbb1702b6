/** Tells the shopper that the app's own files failed to load. Phones bundle them all. */
export function tellNotLoaded(): void {}

/** Restarts a tab that was opened before the latest release: the server no longer has the files that it lacks. */
export async function openLatestRelease(): Promise<void> {}
