type Listener = () => void;

/** Tells the list of a tab that the shopper has gone to another one. There is one listener at most. */
export class TabChangeEmitter {
  listener?: Listener;

  subscribe(listener: Listener): void {
    this.listener = listener;
  }

  tabDidChange(): void {
    this.listener?.();
  }
}
