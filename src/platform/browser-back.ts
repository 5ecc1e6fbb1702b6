export interface BrowserBackButton {
  /** Tells how often the shopper can go back among the screens. `goBack` answers whether the screen in front let them. */
  followScreens(steps: number, goBack: () => boolean): void;
  /** Something lies over the screens, and going back closes it first. Gives what to call when it has gone. */
  addLayer(close: () => void): () => void;
}

/** Phones have a way back of their own. See the twin of this file. */
export const BrowserBack: BrowserBackButton = {
  followScreens: () => undefined,
  addLayer: () => () => undefined,
};
