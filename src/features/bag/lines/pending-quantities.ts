/** Presses on a stepper are debounced for this long, so that a burst causes one request. */
const COLLECT_MS = 500;

/** Returns whether the backend has accepted the quantity. */
type Send = () => Promise<boolean>;

const waiting = new Map<object, { send: Send; timer?: ReturnType<typeof setTimeout> }>();
const running = new Set<Promise<boolean>>();

function start(line: object): void {
  const send = waiting.get(line)?.send;
  pendingQuantities.drop(line);
  if (!send) return;
  const sending = send().finally(() => running.delete(sending));
  running.add(sending);
}

/** Quantities that steppers show and the backend does not have yet. They are sent even when their line is unmounted. */
export const pendingQuantities = {
  /** Replaces a pending quantity of the same line. */
  put(line: object, send: Send): void {
    pendingQuantities.drop(line);
    waiting.set(line, { send, timer: setTimeout(() => start(line), COLLECT_MS) });
  },

  /** The same for one that is still being typed: only `flush` sends it. */
  putTyped(line: object, send: Send): void {
    pendingQuantities.drop(line);
    waiting.set(line, { send });
  },

  drop(line: object): void {
    clearTimeout(waiting.get(line)?.timer);
    waiting.delete(line);
  },

  isEmpty: (): boolean => waiting.size + running.size === 0,

  /** Sends all of them now, and resolves with whether all were accepted. */
  async flush(): Promise<boolean> {
    for (const line of [...waiting.keys()]) start(line);
    const outcomes = await Promise.allSettled(running);
    return outcomes.every((outcome) => outcome.status === 'fulfilled' && outcome.value);
  },
};
