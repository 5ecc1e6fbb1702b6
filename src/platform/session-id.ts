/** Names this run of the app. It is drawn anew at every start and opens nothing. */
export const sessionId = `${Date.now().toString(36)}-${Math.random().toString(36).slice(2, 10)}`;
