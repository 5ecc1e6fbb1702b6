/** What a shopper did with colours: the event's name and its details. */
export interface ColourEvent {
  event: string;
  param: Record<string, string | number>;
}

type State =
  | { is: 'uninitialized' | 'disabled' }
  | { is: 'inactive'; capacity: number }
  | { is: 'active'; capacity: number; buffer: ColourEvent[] };

/** Collects colour events and sends them in batches: when there are enough, on a timer, and on request. */
export class DefaultLogger {
  private state: State = { is: 'uninitialized' };
  private interval = 0;
  private timer: ReturnType<typeof setInterval> | undefined;

  /** `send` posts a batch; nothing waits for it. The app sets it at start-up, where the backends are known. */
  constructor(public send: (events: ColourEvent[]) => unknown = () => undefined) {}

  initialize({ bufferCapacity, bufferFlushInterval }: { bufferCapacity: number; bufferFlushInterval: number }): void {
    if (this.state.is !== 'uninitialized') return;
    this.state = { is: 'inactive', capacity: bufferCapacity };
    this.interval = bufferFlushInterval;
  }

  initializeToDisabled(): void {
    if (this.state.is === 'uninitialized') this.state = { is: 'disabled' };
  }

  activate(): void {
    if (this.state.is !== 'inactive') return;
    this.state = { is: 'active', capacity: this.state.capacity, buffer: [] };
    this.timer = setInterval(() => this.flush(), this.interval);
  }

  /** Events still in the buffer are dropped: flush first to keep them. */
  deactivate(): void {
    if (this.state.is !== 'active') return;
    this.state = { is: 'inactive', capacity: this.state.capacity };
    clearInterval(this.timer);
  }

  log(event: ColourEvent): void {
    if (this.state.is !== 'active') return;
    this.state = { ...this.state, buffer: [...this.state.buffer, event] };
    if (this.state.buffer.length >= this.state.capacity) this.flush();
  }

  flush(): void {
    if (this.state.is !== 'active' || this.state.buffer.length === 0) return;
    const { buffer } = this.state;
    this.state = { ...this.state, buffer: [] };
    this.send(buffer);
  }
}

export const tintlyLogger = new DefaultLogger();
