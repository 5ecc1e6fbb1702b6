import type { BackButton } from './system-back';

// The browser's history gets an empty entry for each step that the shopper can go back; the address never changes.
// An entry is made when its screen opens, not when the last one is used up: browsers skip entries that no press made.
// The app's own arrows leave their entries behind, for the next screens to use: moving through the history takes
// a while, and would race with those screens.

let screens = { steps: 0, goBack: () => false };
let layers: { close: () => void }[] = [];

/** How many of the app's entries lie behind the present one. A reload keeps them. */
const depth = (): number => window.history.state?.depth ?? 0;
let lastDepth = depth();
/** The app itself moves through the history. */
let isPassingEntries = false;

function addEntries(): void {
  if (isPassingEntries) return;
  while (lastDepth < screens.steps + layers.length) {
    lastDepth += 1;
    window.history.pushState({ depth: lastDepth }, '');
  }
}

function endPassing(): void {
  isPassingEntries = false;
  lastDepth = depth();
  addEntries();
}

window.addEventListener('popstate', () => {
  if (isPassingEntries) {
    endPassing();
    return;
  }
  const isBack = depth() < lastDepth;
  lastDepth = depth();
  if (!isBack) return;
  const layer = layers.at(-1);
  if (layer) {
    layer.close();
    // React has removed by then what is closed. What stays open needs its entry again.
    setTimeout(addEntries);
  }
  // Nothing is left to close, so the shopper wants the page that they came from.
  else if (screens.steps === 0) window.history.go(-lastDepth - 1);
  else if (!screens.goBack()) addEntries();
});

/** Makes the browser's Back button do what a phone's does. */
export const SystemBack: BackButton = {
  followScreens(steps, goBack) {
    screens = { steps, goBack };
    addEntries();
  },

  addLayer(close) {
    const layer = { close };
    layers.push(layer);
    addEntries();
    return () => {
      layers = layers.filter((other) => other !== layer);
    };
  },

  passFrameEntries(at) {
    // Not every browser can tell the app's entries from those of frames.
    if (isPassingEntries || at > lastDepth || !window.navigation) return;
    isPassingEntries = true;
    // The app's next entry takes the place of all that lie ahead of this one.
    window.navigation.back().finished?.catch(endPassing);
  },

  closeTopLayer: () => void layers.at(-1)?.close(),
};
