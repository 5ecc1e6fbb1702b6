/** A shop of the chain. */
export interface StoreRecord {
  name?: string;
  displayName?: string;
  ovraStoreNumber?: string;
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
}

/** A market that can be chosen. */
export interface BaseSite {
  /** The market id. */
  uid: string;
  name?: string;
  promotionalMessage?: string;
  defaultLanguage?: { isocode?: string; name?: string };
}

/** The shop behind a market, as the commerce backend describes it. */
export interface BaseStore {
  country?: { isocode?: string };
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
  /** Shown in place of the day. */
  note?: string;
  closed?: boolean;
  openingTime?: TimeOfDay;
  closingTime?: TimeOfDay;
}

export interface OpeningHours {
  weekDayOpeningList?: OpeningDay[];
  pharmacyOpeningList?: OpeningDay[];
}
