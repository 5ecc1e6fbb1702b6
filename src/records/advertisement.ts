import type { ProductBeacons } from './product';

export interface Advertisement {
  /** "FULL_SCREEN_AD", "FLOATING_POPUP_AD" or "REDEMPTION_AD". */
  type?: string;
  /** The link that the advertisement leads to. */
  ladingTarget?: string;
  image?: string;
  /** Those of the redemption centre may name their picture and link in this way. */
  media?: { url?: string };
  urlLink?: string;
  title?: string;
  description?: string;
  buttonText?: string;
}

/** Addresses to call when the ad as a whole is shown or tapped. */
export type AdBeacons = Partial<
  Record<'OnLoadBeacon' | 'OnViewBeacon' | 'OnClickBeacon' | 'OnFileClickBeacon' | 'OnBundleBasketChangeBeacon', string>
>;

/** A sponsored place in a list: the format says which. */
export interface SponsoredAd extends AdBeacons {
  format: string;
  rendering?: unknown;
  products?: (ProductBeacons & { ProductId: string })[];
}

/** The ads of a page, under the names of their places. */
export interface AdPlacements {
  placements?: Record<string, SponsoredAd[]>[];
}
