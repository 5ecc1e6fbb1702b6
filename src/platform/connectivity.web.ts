// Uses the browser's own events: the phones' module listens to the type of connection, which need not change with it.
export const NetworkStatus = {
  checkConnectivity: async (): Promise<boolean | undefined> => navigator.onLine,

  checkAgain: async (): Promise<boolean> => {
    window.dispatchEvent(new Event(navigator.onLine ? 'online' : 'offline'));
    return navigator.onLine;
  },

  onChange(listener: (isConnected: boolean) => void): () => void {
    const report = () => listener(navigator.onLine);
    const listening = new AbortController();
    for (const change of ['online', 'offline']) window.addEventListener(change, report, { signal: listening.signal });
    report();
    return () => listening.abort();
  },
};
