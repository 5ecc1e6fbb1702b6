/** The browser's keyboard offers the code. */
export const awaitTextMessage: typeof import('./sms-consent').awaitTextMessage = () => () => undefined;
