/** An entry of the middleware's app-config list. Values are always texts. */
export interface AppConfigEntry {
  key: string;
  value: string;
  valueType?: string;
}

/** The switches and values of one market: sections of keys, as the middleware sends them. */
// biome-ignore lint/suspicious/noExplicitAny: read through BuConfigFlags, which knows each key
export type BuConfig = Record<string, any>;

/** The configuration of every market by market id, and the id of the market it was last loaded for. */
export type BuConfigList = Record<string, BuConfig | undefined> & { baseSiteId?: string };

/** A record of the message catalogue. */
export interface MessageRecord {
  /** Only the skin analysis files its texts by category. */
  category?: string;
  messageCode: string;
  heading?: string;
  message?: string;
  buttonText?: string;
}

export interface StaticContentEntry {
  /** "URL" where the value is an address. */
  valueType?: string;
  id: number;
  key: string;
  value: string;
  title?: string;
  category?: string;
  image?: string;
  /** Of a channel on social media: its address on the web. The key opens it in its own app. */
  content?: string;
  mediaType?: string;
}

/** An option of a form field, and the option list it belongs to. */
export interface FieldOption {
  type?: string;
  id: string;
  label: string;
  /** In a cascading list, the option that this one lies below. */
  parentId?: string;
  /** The key of the static content that holds its picture. */
  iconClass?: string;
}

export interface LanguageRecord {
  isocode: string;
  name?: string;
  active?: boolean;
}

export interface ServerTime {
  /** ISO 8601 with seconds, in UTC. */
  date: string;
  isSavetime?: boolean;
  region?: string;
  /** The device's clock when the answer arrived, for extrapolating the server's time. */
  receivedAt?: number;
}

export interface MaintenanceInfo {
  isMaintenance?: boolean | string;
  heading?: string;
  message?: string;
  buttonText?: string;
  landing?: string;
}

/** The market's terms as the middleware sends them. */
export interface TermsRecord {
  versionNo?: number | string | null;
  displayFlag?: string | null;
  value?: string;
  image?: string;
  buttonLabel?: string;
}

export interface WelcomePage {
  image?: string;
  content?: string;
}

export interface FieldOptionList {
  fieldOptions?: FieldOption[];
}

export interface AppIconRecord {
  iconKey: string;
}

/** Identifies the member to the club of a partner. */
export interface SubClubInfo {
  hashedId?: string;
  hashedTimeStamp?: string;
}
