/** What trackers need of the app's links: some services bring links of their own. */
interface LinkHandling {
  isAppLink(url: string): boolean;
  open(url: string): void;
  /** Follows what an opened notification carries. */
  openPush(payload: Record<string, unknown>): void;
  readClipboard(): Promise<string>;
  clearClipboard(): void;
}

let handling: LinkHandling | undefined;

/** Filled by the app before it hands the store to the trackers. */
export const AppLinks = {
  handleThrough(links: LinkHandling): void {
    handling = links;
  },
  get: (): LinkHandling | undefined => handling,
};
