import type { onUrl as onPhones } from './incoming-urls';

let isTaken = false;

/** A reset or upgrade link is as good as a password: once read, it is removed from the address bar and the history. */
export async function firstUrl(): Promise<string | null> {
  if (isTaken) return null;
  isTaken = true;
  const { href, search } = document.location;
  if (/[?&](token|upgradeToken)=/.test(search)) window.history.replaceState(window.history.state, '', '/');
  return href;
}

/** The link stays in the address bar, where a reload or the browser's Back button finds it again. */
export function isRepeated(): boolean {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return visit?.type === 'reload' || visit?.type === 'back_forward';
}

/**
 * A new link reloads the page, so none arrives while the app runs. The phones' module would mistake every message from
 * a frame for the link in the address bar.
 */
export const onUrl: typeof onPhones = () => () => undefined;
