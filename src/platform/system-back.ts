import { BackHandler } from 'react-native';

export interface BackButton {
  /** Tells how often the shopper can go back among the screens. `goBack` answers whether the screen in front let them. */
  followScreens(steps: number, goBack: () => boolean): void;
  /**
   * Something lies over the screens: until it has gone, going back calls `close` and moves no screen. Gives what to call
   * when it has gone.
   */
  addLayer(close: () => void): () => void;
  /**
   * A frame has gone whose pages followed one another while the app stood at `depth`, as `window.history.state` tells
   * it. Their entries stay behind, and going back to them would do nothing.
   */
  passFrameEntries(depth: number): void;
  /** For a `Modal`, which hears of going back by itself but not of what lies over it. */
  closeTopLayer(): void;
}

let layers: (() => void)[] = [];

/** The Back button of Android, which the navigator follows by itself. The twin of this file is for the browser's. */
export const SystemBack: BackButton = {
  followScreens: () => undefined,

  addLayer(close) {
    const layer = () => {
      close();
      return true;
    };
    layers.push(layer);
    // The latest listener is asked first.
    const listener = BackHandler.addEventListener('hardwareBackPress', layer);
    return () => {
      layers = layers.filter((other) => other !== layer);
      listener.remove();
    };
  },

  passFrameEntries: () => undefined,

  closeTopLayer: () => void layers.at(-1)?.(),
};
