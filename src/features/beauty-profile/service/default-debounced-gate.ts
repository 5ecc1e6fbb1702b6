import { Completer } from '@/basics/completer';

/** Spaces out requests: whoever starts one awaits `guard()` first. */
export class DefaultDebouncedGate {
  private readonly threshold: number;
  private readonly cooldown: number;
  /** How many have passed since the gate was opened. */
  private count = 0;
  /** Undefined while the gate is open. */
  private waiting: Completer[] | undefined;

  /** `threshold` callers pass at once, and as many again after each `cooldown` in milliseconds. */
  constructor({ threshold = 3, cooldown = 1000 }: { threshold?: number; cooldown?: number } = {}) {
    this.threshold = threshold;
    this.cooldown = cooldown;
  }

  guard(): Promise<void> {
    const caller = new Completer();
    if (this.waiting) {
      this.waiting.push(caller);
    } else {
      this.count += 1;
      if (this.count >= this.threshold) this.close([]);
      caller.resolve();
    }
    return caller.promise;
  }

  private close(waiting: Completer[]): void {
    this.waiting = waiting;
    setTimeout(() => this.release(waiting), this.cooldown);
  }

  private release(waiting: Completer[]): void {
    for (const caller of waiting.splice(0, this.threshold)) caller.resolve();
    if (waiting.length > 0) {
      this.close(waiting);
    } else {
      this.waiting = undefined;
      this.count = 0;
    }
  }
}
