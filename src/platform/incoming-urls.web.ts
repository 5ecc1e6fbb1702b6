import type { onUrl as onPhones } from './incoming-urls';

export const firstUrl = async (): Promise<string | null> => document.location.href;

/**
 * A new link loads the page anew, so none arrives while the app runs. The module that phones use would take every
 * message from a frame for the link in the address bar.
 */
export const onUrl: typeof onPhones = () => () => undefined;
