import type { Market } from '../shop/markets';
import type { Variant } from '../shop/products';
import type { Store } from '../shop/stores';
import type { Member } from './members';

export interface ScannedLine {
  variant: Variant;
  quantity: number;
  unitPrice: number;
}

export interface StorePayment {
  id: string;
  /** The gateway or wallet, by its name in the app. */
  kind: string;
  /** The basket at the start of the payment. */
  store: Store;
  lines: ScannedLine[];
  state: 'pending' | 'paid' | 'declined' | 'cancelled';
  /** Masked. */
  card?: string;
  isCardToBeSaved: boolean;
  /** It is over, and the pages have loaded the basket since: nobody waits for its result any more. */
  isReported?: boolean;
}

export interface StoreReceipt {
  orderId: string;
  date: Date;
  store: Store;
  lines: ScannedLine[];
  points: number;
}

/** A member's, or on one device a guest's, shopping by Scan and Go in one market. */
export interface ScanShopper {
  market: Market;
  member?: Member;
  /** The app's language, for calls that name none. */
  langId?: string;
  xToken: string;
  store?: Store;
  lines: ScannedLine[];
  payment?: StorePayment;
  /** Newest first. */
  receipts: StoreReceipt[];
}

export class ScanAndGoState {
  readonly shoppers = new Map<string, ScanShopper>();
  readonly tokens = new Map<string, ScanShopper>();
  ordersBooked = 0;
}
