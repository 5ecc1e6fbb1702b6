/** Identifies this run of the app. Random at every start, and not a secret. */
export const sessionId = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
