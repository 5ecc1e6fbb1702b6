// Events of many kinds travel here; who sends and who listens agree on what an event carries.
// biome-ignore lint/suspicious/noExplicitAny: see above
type Listener = (payload?: any) => void;

let lastId = 0;
const listeners = new Map<string, { event: string; listener: Listener }>();

/** The app's own events, by name. Listeners run at once, before `emit` returns. */
export const AppEvents = {
  /** Returns the identifier by which the listener is removed. */
  addEventListener(event: string, listener: Listener): string {
    lastId += 1;
    const id = `${event}-${lastId}`;
    listeners.set(id, { event, listener });
    return id;
  },
  removeEventListener(id: string): void {
    listeners.delete(id);
  },
  removeAllListeners(): void {
    listeners.clear();
  },
  emit(event: string, payload?: unknown): void {
    // A copy: a listener may add or remove listeners while it runs.
    for (const entry of [...listeners.values()]) if (entry.event === event) entry.listener(payload);
  },
};
