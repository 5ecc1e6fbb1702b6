import { serverNow } from '@/config/server-clock';
import type { Untyped } from '@/network/endpoint-record';
import { NetworkError } from '@/network/network-error';
import { requestMarket } from '@/network/request-market';
import { randomUuid } from '@/platform/random-uuid';
import { CartSelectors } from '@/store/cart-selectors';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { StoreSelectors } from '@/store/store-selectors';
import { UserSelectors } from '@/store/user-selectors';

/** A client's response. */
export interface Reply<Body = Untyped> {
  status: number;
  data: Body;
}

const outdated = new WeakSet<object>();

/** A newer request of the same kind asks for something else: its answer is the one to store. */
export const markAsOutdated = (request: object): void => void outdated.add(request);

type PayloadOf<Request> = Request extends { readonly payload?: infer Payload } ? Payload : undefined;

/** What the middleware's answer holds. */
type DataOf<Body> = Body extends { data?: unknown } ? Body['data'] : undefined;

/**
 * One run of a call: what was requested, by whom, and the outcome. Rows name its members as values ('body',
 * 'networkError') or read them in functions. The ids are captured when the run begins.
 */
export class Run<Request = unknown, Body = Untyped> {
  /** The backend's answer, or what the call's own steps returned. */
  response?: Reply<Body>;
  /** What was thrown, as it was thrown. */
  rawError?: unknown;
  private wrapped?: NetworkError;
  /** A newer run has already been answered: see `keepNewest`. */
  isOvertaken = false;

  readonly market = requestMarket();
  /** The server's time at the press: what is newer may be its result. */
  readonly startedAt = serverNow();
  /** Names the press to the backend. A repetition keeps it. */
  key = randomUuid();
  private changes = 0;
  /** One of its changes went out without a key: the backend would act on a repetition. */
  hasNoKey = false;
  /** Makes the same request once more, as a second press does. */
  pressAgain?: () => Generator;
  /** When its request was last without an answer, by the device's clock. */
  lostAt = 0;
  /** The key of the text for a failure that leaves open whether the change was made. */
  unconfirmedText?: string;

  constructor(
    /** The fields of the action. */
    readonly request: Request,
    /** The store's state when the run began. */
    readonly state: RootState,
  ) {}

  /** The key of the run's next change: a run may make several. */
  nextKey(): string {
    this.changes += 1;
    return `${this.key}-${this.changes}`;
  }

  /** Begins the same changes again, with the same keys. */
  repeat(key = this.key): void {
    this.key = key;
    this.changes = 0;
  }

  get payload(): PayloadOf<Request> {
    return (this.request as { payload: PayloadOf<Request> }).payload;
  }

  get userId(): string {
    return UserSelectors.userId(this.state);
  }

  get cartId(): string {
    return CartSelectors.cartId(this.state);
  }

  /** In the store's form; `I18n.languages` maps it to each backend's code. */
  get language(): string {
    return StoreSelectors.language(this.state);
  }

  /** The member's id at the recommendation services. */
  get hashedId(): string | undefined {
    return UserSelectors.hashedId(this.state) || undefined;
  }

  /** The member has signed out since the run began; another one may have signed in. */
  get isOfFormerMember(): boolean {
    const signOuts = (state = this.state) => state.user.signOutCount[this.market];
    return signOuts(currentStore.state()) !== signOuts();
  }

  /** Only the caller still wants the answer. */
  get isOutdated(): boolean {
    return this.isOvertaken || outdated.has(this.request as object);
  }

  // After a success

  /** Steps of a success read it; before, there is none. */
  get body(): Body {
    return this.response?.data as Body;
  }

  get copy(): Body {
    return (Array.isArray(this.body) ? [...this.body] : { ...this.body }) as Body;
  }

  /** The middleware wraps its result: `{ status, data }`. */
  get result(): DataOf<Body> {
    return (this.response?.data as { data?: unknown } | undefined)?.data as DataOf<Body>;
  }

  get copyWithMarket() {
    return { ...this.body, baseSiteId: this.market };
  }

  get copyWithUserAndMarket() {
    return { ...this.body, userId: this.userId, baseSiteId: this.market };
  }

  // After a failure

  get networkError(): NetworkError {
    const { rawError } = this;
    this.wrapped ??= rawError instanceof NetworkError ? rawError : new NetworkError(rawError, this.unconfirmedText);
    return this.wrapped;
  }

  /** What most failure actions carry, and slices keep. */
  get wrappedError(): { error: NetworkError } {
    return { error: this.networkError };
  }

  /** The backend's refusal; undefined when it did not answer. */
  get errorResponse(): Reply | undefined {
    return (this.rawError as { response?: Reply } | undefined)?.response;
  }
}
