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
