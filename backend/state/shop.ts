import type { ColourEvent } from '@/analytics/tintly-logger';
import type { InterestChoice } from '@/records/interest';
import type { OneTimeCode } from '../accounts/one-time-codes';
import { type Letter, Outbox } from '../accounts/outbox';
import { ChatDesk } from '../chat/desk';
import { deliveryOptions } from '../shop/delivery';
import type { Market } from '../shop/markets';
import { productGifts, type Variant } from '../shop/products';
import type { Cart } from './carts';
import { createFoundationResults, type FoundationResult } from './foundation-results';
import type { Holdings } from './holdings';
import { createMembers, type Member } from './members';
import type { Message } from './messages';
import type { Order } from './orders';
import type { PaymentAccount } from './payments';
import { ScanAndGoState } from './scan-and-go';
import { createSkinAnalyses, type SkinAnalysis } from './skin-analyses';
import type { TillCode, Wallets } from './wallets';

export type { Member } from './members';

export interface Session {
  /** Undefined for a token that the app got for itself. */
  uid?: string;
  expires: number;
}

export interface Review {
  id: string;
  productCode: string;
  variantCode: string;
  /** The author, and the order of the review. */
  author?: string;
  orderCode?: string;
  alias: string;
  isShowMyName: boolean;
  rating: number;
  comment: string;
  date: string;
  /** Written before the stand-in started. */
  earlierLikes?: number;
}

/** Everything that changes while the stand-in runs. A reset creates a new one. */
export class Shop {
  readonly maxOrderQuantity = 20;
  members = createMembers();
  /** Includes deleted accounts: no number is used twice. */
  accountsOpened = this.members.length;
  carts: Cart[] = [];
  /** By access token. */
  tokens = new Map<string, Session>();
  refreshTokens = new Map<string, Session>();
  /** Each is valid in the market whose account has asked for it. */
  resetTokens = new Map<string, Session & { market: string }>();
  loyaltyTokens = new Map<string, Session>();
  /** Members with a biometric sign-in, by market and device. */
  biometricLinks = new Map<string, { uid: string; deviceToken: string }>();
  oneTimeCodes: OneTimeCode[] = [];
  readonly outbox: Outbox;
  readonly chatDesk = new ChatDesk();
  reviews: Review[] = [];
  /** The members who like a review, by its id. */
  reviewLikes = new Map<string, Set<string>>();
  /** Medals for reviews that were shown: member, type and number. */
  seenMedals = new Set<string>();
  /** Products kept for later, by owner and list. */
  savedForLater = new Map<string, { variant: Variant; quantity: number }[]>();
  /** By member and market, from their first access. `interests` are the products for back-in-stock notifications. */
  marks = new Map<string, { wishes: string[]; interests: string[] }>();
  holdings = new Map<string, Holdings>();
  /** By market. */
  wallets = new Map<string, Wallets>();
  tillCodes = new Map<string, TillCode>();
  /** By hashed id or member number. */
  chosenInterests = new Map<string, InterestChoice>();
  orders = new Map<string, Order[]>();
  paymentAccounts = new Map<string, PaymentAccount>();
  messages = new Map<string, Message[]>();
  /** Stores by member, and hosts of live streams by the member's hash code. */
  follows = new Map<string, Set<string>>();
  /** What members did in the try-on, newest first. */
  colourEvents: (ColourEvent & { owner: string; date: Date })[] = [];
  /** The stars given on the beauty profile, by member and product. */
  quickRatings = new Map<string, number>();
  /** The ids of the concerns in the beauty profile, by member. */
  beautyConcerns = new Map<string, string[]>();
  /** Oldest first. A guest's has no owner until a member claims it. */
  readonly skinAnalyses: SkinAnalysis[];
  /** Oldest first. */
  readonly foundationResults: FoundationResult[];
  readonly scanAndGo = new ScanAndGoState();
  /** The accepted versions of the terms. */
  readonly agreedTerms = new Set<number>();
  /** The tokens of searches for an address. */
  addressSearches = new Set<string>();
  /** Tokens of the captchas that no form has used yet. */
  captchas = new Set<string>();
  readonly openedAt: Date;
  private sold = new Map<string, number>();

  constructor(
    readonly now: () => Date,
    onLetter?: (letter: Letter) => void,
  ) {
    this.openedAt = now();
    this.outbox = new Outbox(now, onLetter);
    this.foundationResults = createFoundationResults(this.members, now());
    this.skinAnalyses = createSkinAnalyses(this.members, now());
  }

  stockOf(variant: Variant): number {
    return Math.max(0, variant.stock - (this.sold.get(variant.code) ?? 0));
  }

  /** The maximum number of units that one order may contain now. */
  limitOf(variant: Variant): number {
    const { approved, isSample, isGift } = variant.product.traits;
    const ofGift = productGifts.find(({ gift }) => gift === variant.product)?.units ?? 1;
    return approved ? 0 : Math.min(this.stockOf(variant), isSample || isGift ? ofGift : this.maxOrderQuantity);
  }

  setStock(variant: Variant, units: number): void {
    this.sold.set(variant.code, variant.stock - units);
  }

  sell(variant: Variant, quantity: number): void {
    this.sold.set(variant.code, (this.sold.get(variant.code) ?? 0) + quantity);
  }

  memberOf(uid: string | undefined): Member | undefined {
    return this.members.find((member) => member.uid === uid);
  }

  deliveryModeMap(market: Market) {
    const options = deliveryOptions(market);
    const zones = [...new Set(options.map(({ zone }) => zone))];
    return zones.map((key) => ({
      key,
      value: {
        zoneDeliveryModes: options.filter(({ zone }) => zone === key).map(({ code, type }) => ({ code, type })),
      },
    }));
  }
}
