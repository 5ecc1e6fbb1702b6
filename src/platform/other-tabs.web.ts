// Browsers without these, and pages without https, treat every tab as the only one.
const locks = globalThis.navigator?.locks as LockManager | undefined;
const channel = typeof BroadcastChannel === 'undefined' ? undefined : new BroadcastChannel('shop');
const open = 'open tab';

let close: (() => void) | undefined;

/** Each open tab holds the lock together with the others. The browser releases that of a tab which has crashed. */
function stayOpen(): void {
  locks?.request(open, { mode: 'shared' }, () => new Promise<void>((resolve) => (close = resolve))).catch(() => {});
}

const wereOpen = (async () => {
  const { held = [] } = (await locks?.query().catch(() => undefined)) ?? {};
  stayOpen();
  return held.some(({ name }) => name === open);
})();

// A reload begins before the browser has cleaned up behind the page.
globalThis.addEventListener?.('pagehide', () => close?.());

export const OtherTabs = {
  wereOpen: (): Promise<boolean> => wereOpen,

  tell: (): void => channel?.postMessage('changed'),

  onChange(listener: () => void): void {
    channel?.addEventListener('message', listener);
    // Back in the browser's history shows a page as it was left.
    globalThis.addEventListener?.('pageshow', ({ persisted }) => {
      if (!persisted) return;
      stayOpen();
      listener();
    });
  },

  inTurn: async <Result>(work: () => Promise<Result>): Promise<Result> =>
    locks ? locks.request('sign-in', work) : work(),

  restart(atHome: boolean): void {
    if (atHome) window.location.replace('/');
    else window.location.reload();
  },
};
