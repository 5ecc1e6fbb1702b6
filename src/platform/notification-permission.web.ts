/** The browser build gets no push messages. */
export const notificationsGranted = async (): Promise<boolean> => false;
