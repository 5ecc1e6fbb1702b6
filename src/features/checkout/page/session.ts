import { memberAsRecipient } from '@/flows/member-profile';
import { MemberSession } from '@/session/member-session';
import { pageInFront, underOverlay } from '@/store/under-overlay';
import type { PaymentLists } from '../choices/payment-on-cart';
import { saveChoices, savedChoices } from './saved-choices';
import type { CheckoutState } from './types';

/** The methods of the screen that the session needs. */
export interface Host {
  isFocused(): boolean;
  isSelectEgift(): boolean;
  scrollToContact(): void;
}

/** One visit to the checkout: its state, and what its sequences of requests share. It is not a component. */
export class CheckoutSession {
  state: CheckoutState = {
    lastChoice: {},
    deliverySlotId: '',
    taxPayerInfo: {
      name: MemberSession.getUserName() ?? '',
      cardNumber: '',
      mobileNumber: memberAsRecipient().mobileNumber ?? '',
    },
    isBusy: false,
    shortLines: [],
    ...savedChoices(),
  };
  readonly host: Host;
  /** False once the page is closed: sequences then stop silently. */
  isOpen = true;
  isOrdering = false;
  /** The delivery mode for which the payment methods were loaded; undefined until they are. */
  paymentListsFor?: string;
  /** Lists that were requested before the cart had arrived, and what they were requested for. */
  listsAhead?: { basis: string; lists: Promise<PaymentLists | undefined> };
  /** The shopper has chosen a payment method, which a default card must not replace. */
  hasChosenPayment = false;
  refreshDeliveryOption = false;
  staffBalance?: number;
  hasWalletCards = false;
  hasPoints = false;
  /** A pickup contact was stored after the cart was last loaded. */
  hasStoredContact = false;
  /** The address for receipts that was saved in the profile during this visit. */
  savedEmail?: string;
  stockReservedTimeout?: ReturnType<typeof setTimeout>;

  private chains = 0;
  /** The checkout's own, also when a page above it begins the work. */
  private readonly page = pageInFront.key();
  private queue: Promise<unknown> = Promise.resolve();
  private readonly listeners = new Set<() => void>();

  constructor(host: Host) {
    this.host = host;
  }

  subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  set = (change: Partial<CheckoutState>): void => {
    const names = Object.keys(change) as (keyof CheckoutState)[];
    if (names.every((name) => change[name] === this.state[name])) return;
    this.state = { ...this.state, ...change };
    // The rows clear what they hold when the page closes.
    if (this.isOpen) saveChoices(change, this.state);
    for (const listener of this.listeners) listener();
  };

  /** The overlay stays until the last of several concurrent sequences has ended. */
  whileBusy = async <Result>(work: () => Promise<Result>): Promise<Result> => {
    this.chains += 1;
    this.showBusy();
    try {
      return await underOverlay(work, { page: this.page });
    } finally {
      this.chains -= 1;
      if (this.chains === 0) this.showBusy();
    }
  };

  /** Changes to the cart are queued, so that no older answer overwrites a newer one. */
  inTurn<Result>(work: () => Promise<Result>): Promise<Result> {
    return this.whileBusy(() => {
      const turn = this.queue.then(work);
      this.queue = turn.catch(() => {});
      return turn;
    });
  }

  close(): void {
    clearTimeout(this.stockReservedTimeout);
    this.isOpen = false;
  }

  private showBusy(): void {
    if (this.isOpen) this.set({ isBusy: this.chains > 0 });
  }
}
