import type { SagPaymentMethod, SagSavedCard } from '@/records/scan-and-go';
import { MemberSession, type MemberType } from '@/session/member-session';

export interface QueueButton {
  label: string;
  onPress?: () => void;
}

export type QueueEntry =
  | { alertType: 'TOAST'; title: string; subtext: string; finishHandler?: () => void }
  | { alertType: 'ALERT'; message: string; top: QueueButton; bottom?: QueueButton };

/** The complete state of the screen. */
export interface ScanState {
  /** The scanner and its bar are visible; otherwise the page fills the screen. */
  scan: boolean;
  /** The scanner expects a store's code instead of products. */
  isScanStore: boolean;
  isLoading: boolean;
  storeName?: string;
  cartCount: number;
  orderQty: number;
  webviewUri?: string;
  /** A new one replaces the web view. */
  webviewKey: number;
  /** The page shows receipts. */
  isReceipt: boolean;
  /** Toasts and alerts; the first one shows. */
  queue: QueueEntry[];
  isSheetOpen: boolean;
  /** A new value resets the slider's thumb. */
  slideKey: number;
  paymentAmount: string;
  paymentMethodList: SagPaymentMethod[];
  creditCards: SagSavedCard[];
}

const initialState: ScanState = {
  scan: true,
  isScanStore: true,
  isLoading: false,
  cartCount: 0,
  orderQty: 0,
  webviewKey: 0,
  isReceipt: false,
  queue: [],
  isSheetOpen: false,
  slideKey: 0,
  paymentAmount: '',
  paymentMethodList: [],
  creditCards: [],
};

export interface Shopper {
  memberType: MemberType;
  memberName: string;
  memberNumber: string;
}

export const currentShopper = (): Shopper => ({
  memberType: MemberSession.getMemberType(),
  memberName: MemberSession.getUserName() ?? '',
  memberNumber: MemberSession.getMemberNumber(),
});

/** A store for React, with timers that end with the screen. */
export class ScreenState {
  state = initialState;
  isClosed = false;
  private readonly listeners = new Set<() => void>();
  private readonly timers = new Map<string, ReturnType<typeof setTimeout>>();

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  set(changes: Partial<ScanState>): void {
    this.state = { ...this.state, ...changes };
    for (const listener of this.listeners) listener();
  }

  /** Replaces the timer of that name. */
  startTimer(name: string, delay: number, run: () => void): void {
    this.stopTimer(name);
    if (!this.isClosed) this.timers.set(name, setTimeout(run, delay));
  }

  stopTimer(name: string): void {
    clearTimeout(this.timers.get(name));
  }

  enqueue(entry: QueueEntry): void {
    this.set({ queue: [...this.state.queue, entry] });
  }

  dequeue = (entry: QueueEntry): void => this.set({ queue: this.state.queue.filter((other) => other !== entry) });

  close(): void {
    this.isClosed = true;
    for (const timer of this.timers.values()) clearTimeout(timer);
  }
}
