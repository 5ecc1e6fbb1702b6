import { BackHandler } from 'react-native';

export interface BackButton {
  /** Sets how many steps back the screens allow. `goBack` returns whether the screen in front allowed it. */
  followScreens(steps: number, goBack: () => boolean): void;
  /**
   * Registers something that covers the screens: until it is removed, going back calls `close` and leaves the screens
   * as they are. Returns the function that removes it.
   */
  addLayer(close: () => void): () => void;
  /**
   * A frame went on to another page. `isFinal`: its earlier pages cannot be shown again, so going back leaves them all.
   * Returns the app's position in the history, for `passFrameEntries`.
   */
  followFrame(isFinal: boolean): number;
  /**
   * A frame was removed whose pages had added history entries while the app was at this position. Their entries remain,
   * and going back to them would do nothing.
   */
  passFrameEntries(position: number): void;
  /** For a `Modal`, which handles going back itself but does not know what covers it. */
  closeTopLayer(): void;
}

let layers: (() => void)[] = [];

/** The Back button of Android, which the navigator handles by itself. The twin of this file is for the browser's. */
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

  followFrame: () => 0,
  passFrameEntries: () => undefined,

  closeTopLayer: () => void layers.at(-1)?.(),
};
