/** A page of the news about a release of the app. */
export interface WhatsNewEntry {
  title?: string;
  content?: string;
  image?: string;
  publishTimeString?: string;
  /** The oldest version that the entry is meant for. */
  appVersion?: string;
}
