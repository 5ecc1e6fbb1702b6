import { AppState } from 'react-native';
import { secondsLeft } from '@/basics/countdown';
import { serverNow } from '@/config/server-clock';

export interface CountdownOptions {
  /** The clock by which the deadline was set: the server's, unless the period began on this device (`Date.now`). */
  now?: () => number;
  /** Called with the remaining seconds: at once, and then whenever they change. */
  onTick?: (seconds: number) => void;
  /** Called once. Not for a deadline that had passed before the start, or a reload at the end would loop. */
  onEnd?: () => void;
}

/**
 * Counts down to a moment in milliseconds and returns the function that stops it. It reads the clock instead of
 * counting ticks, because timers are suspended while the app is in the background.
 */
export function startCountdown(deadline: number, { now = serverNow, onTick, onEnd }: CountdownOptions): () => void {
  let left = secondsLeft(deadline, now());
  onTick?.(left);
  if (left === 0) return () => undefined;

  let timer: ReturnType<typeof setTimeout>;
  const foreground = AppState.addEventListener('change', (state) => state === 'active' && tick());

  function stop() {
    clearTimeout(timer);
    foreground?.remove();
  }

  /** Ticks are aligned with the deadline's whole seconds, so that none is skipped or shown twice. */
  function schedule() {
    clearTimeout(timer);
    timer = setTimeout(tick, (deadline - now()) % 1000 || 1000);
  }

  function tick() {
    const before = left;
    left = secondsLeft(deadline, now());
    if (left > 0) schedule();
    else stop();
    if (left === before) return;
    onTick?.(left);
    if (left === 0) onEnd?.();
  }

  schedule();
  return stop;
}
