import type { MemberAddress } from './address';
import type { LanguageRecord } from './app-config';
import type { StockRecord } from './product';

/** What stores offer beside their goods, such as a pharmacy. */
export interface StoreService {
  code?: string;
  name?: string;
  description?: string;
  icon?: { url?: string };
}

/** A shop of the chain, or a partner's locker or counter. */
export interface StoreRecord {
  /** Identifies the store in requests; `displayName` is what shoppers read. */
  name?: string;
  displayName?: string;
  /** Its number in lists and on maps, if the backend provides one. */
  displayKey?: string | number;
  ovraStoreNumber?: string;
  address?: MemberAddress & { phone?: string; town?: string };
  geoPoint?: { latitude?: number; longitude?: number };
  distanceKm?: number;
  formattedDistance?: string;
  ovraFeatures?: StoreService[];
  /** For the product of the search. */
  stockStatus?: string;
  openingHours?: OpeningHours;
  /** The pharmacy's hours as a text. */
  ohPharmacy?: string;
  storeImages?: { url?: string; qualifier?: string }[];
  pickupExpressEligible?: boolean;
  deliverySLA?: string;
}

/** The answer of the store searches. */
export interface StoreListResponse {
  stores?: StoreRecord[];
  pagination?: { currentPage?: number; pageSize?: number; totalPages?: number; totalResults?: number };
  sorts?: { name?: string }[];
  sourceLatitude?: number;
  sourceLongitude?: number;
}

/** An area in which the app greets the member with a notification. */
export interface TessapassRegion {
  id?: string | number;
  latitude?: number;
  longitude?: number;
  /** In metres. */
  radius?: number;
  /** By the codes of `I18n.getCurrentLangCode`. */
  messages?: Partial<Record<string, { title?: string; message?: string }>>;
}

/** A market that can be chosen. */
export interface BaseSite {
  /** The market id. */
  uid: string;
  name?: string;
  promotionalMessage?: string;
  defaultLanguage?: LanguageRecord;
}

/** The shop of a market, as the commerce backend describes it. */
export interface BaseStore {
  country?: { isocode?: string; name?: string };
  UserGroups?: { uid?: string }[];
  loyaltyCardProductCode?: string;
}

interface TimeOfDay {
  hour?: number;
  minute?: number;
  formattedHour?: string;
}

export interface OpeningDay {
  weekDay?: string;
  /** Replaces the day. */
  note?: string;
  closed?: boolean;
  openingTime?: TimeOfDay;
  closingTime?: TimeOfDay;
}

export interface OpeningHours {
  weekDayOpeningList?: OpeningDay[];
  pharmacyOpeningList?: OpeningDay[];
}

/** The filters of a store search. */
export interface StoreFilter {
  latitude?: number;
  longitude?: number;
  region?: string;
  district?: string;
  /** The country that the order goes to, when it leaves the market. */
  isCrossborder?: string;
  /** The same for the list of regions. */
  isCossborder?: string;
  isShowSFLocker?: boolean;
  isMacauCCE?: boolean;
  isCheckout?: boolean;
  [more: string]: unknown;
}

/** The store that delivers to a place; none where nobody does. */
export interface ServingStores {
  pointOfServices?: StoreRecord[];
}

export interface StockInStores {
  stores?: (StoreRecord & { stockInfo?: StockRecord })[];
}
