import type { onUrl as onPhones } from './incoming-urls';

/** A reset or upgrade link is as good as a password: once read, it leaves the address bar and the history. */
export async function firstUrl(): Promise<string | null> {
  const { href, search } = document.location;
  if (/[?&](token|upgradeToken)=/.test(search)) window.history.replaceState(window.history.state, '', '/');
  return href;
}

/**
 * A new link loads the page anew, so none arrives while the app runs. The module that phones use would take every
 * message from a frame for the link in the address bar.
 */
export const onUrl: typeof onPhones = () => () => undefined;
