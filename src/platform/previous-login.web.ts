import type { PreviousLogin } from './previous-login';

/** There was no earlier app in browsers. */
export const readPreviousLogin = async (): Promise<PreviousLogin | undefined> => undefined;

export const forgetPreviousLogin = async (): Promise<void> => undefined;
