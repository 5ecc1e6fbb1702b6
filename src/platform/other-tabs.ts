/** The other tabs in which a browser has the shop open. */
export interface Tabs {
  /** Whether one was open when this one was started. */
  wereOpen(): Promise<boolean>;
  /** Tells the others that the stored state has changed for all of them. */
  tell(): void;
  /** Calls the listener whenever another one may have changed the stored state. */
  onChange(listener: () => void): void;
  /** Runs the work while no other tab runs such work. */
  inTurn<Result>(work: () => Promise<Result>): Promise<Result>;
  /** Starts this tab anew, at the page that it was opened with or at the home. */
  restart(atHome: boolean): void;
}

/** The app of a phone is always alone. */
export const OtherTabs: Tabs | undefined = undefined;
