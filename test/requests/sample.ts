import type { AppAction } from '@/store/create-actions';
import type { RootState } from '@/store/root-reducer';

/** What the member has when the requests begin: two products in the standard bag, an address and some orders. */
export interface Given {
  code: string;
  otherCode: string;
  cartId: string;
  expressCartId: string;
  addressId: string;
  openOrder: string;
  returnCode: string;
  finishedOrder: string;
  /** A product of that order. */
  boughtCode: string;
  brand: { code: string; name: string };
  supplierCode: string;
  /** As it is when the request is made. */
  state: RootState;
}

type Callback = (value?: unknown) => void;
export type Request = (done: Callback, failed: Callback, given: Given) => AppAction;

interface Particulars {
  /** Where the store then holds a part of the answer that it did not hold at the start. */
  kept?: (state: RootState) => unknown;
  /** It needs no backend. */
  isLocal?: boolean;
  /** It tolerates a failing backend. */
  neverFails?: boolean;
  /** The callbacks after a failure, where that is not just the one for it. */
  afterFailure?: ('done' | 'failed')[];
  /** An answer without data calls neither callback. */
  mayStaySilent?: boolean;
  /** It succeeds only after steps, or in a market, that the list can't offer: only its failures are tried. */
  onlyFailures?: boolean;
  /** What a repetition leaves in the shop that changes nothing for the shopper: the test of lost answers skips it. */
  leavesBehind?: string;
}

/**
 * A request as a screen makes it. `services/every-call.test.ts` tries every list that a file of this folder exports
 * under a name that ends in `Samples`. The requests of one list are made in their order, by one member.
 */
export type Sample = Request | [Request, Particulars];

export const onlyFailures = (...requests: Request[]): Sample[] =>
  requests.map((request) => [request, { onlyFailures: true }]);

/** Exported as `withoutSample`: the names of calls that cannot be tried this way, each with the reason. */
export type WithoutSample = Record<string, string>;

export const picture = 'data:image/png;base64,iVBORw0KGgo=';
