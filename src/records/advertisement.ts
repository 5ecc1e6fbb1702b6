export interface Advertisement {
  /** "FULL_SCREEN_AD" or "FLOATING_POPUP_AD". */
  type?: string;
  /** The link that the advertisement leads to. */
  ladingTarget?: string;
  image?: string;
  title?: string;
  description?: string;
  buttonText?: string;
}
