/** For code that a later screen needs. Phones have all of it in the app, and fetch nothing. */
export const whenNetworkIdle = (_fetch: () => void): void => undefined;
