import type { BackButton } from './system-back';

// The browser's history gets an empty entry for each step that the shopper can go back; the address never changes. An
// entry is added when its screen opens, not when the last one is used up: browsers skip entries that were added without
// a press. The app's own back buttons leave their entries in place, for the next screens to reuse: moving through the
// history is asynchronous, and would race with those screens.

let screens = { steps: 0, goBack: () => false };
let layers: { close: () => void }[] = [];

/** How many of the app's entries are before the current one. A reload keeps them. */
const depth = (): number => window.history.state?.depth ?? 0;
let lastDepth = depth();
/** Set while the app itself moves through the history. */
let isPassingEntries = false;
/** A frame has gone on to another page since the current entry was added. Earlier entries still hold its former one. */
let hasFrameMoved = false;

function addEntries(least = 0): void {
  if (isPassingEntries) return;
  while (lastDepth < Math.max(least, screens.steps + layers.length)) {
    lastDepth += 1;
    window.history.pushState({ depth: lastDepth }, '');
    hasFrameMoved = false;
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
    // By then React has removed what was closed. What is still open needs its entry again.
    setTimeout(addEntries);
  }
  // Nothing is left to close, so the shopper wants to return to the previous site.
  else if (screens.steps === 0) window.history.go(-lastDepth - 1);
  else if (!screens.goBack()) addEntries();
});

/** Makes the browser's Back button work like a phone's. */
export const SystemBack: BackButton = {
  followScreens(steps, goBack) {
    const isOpening = steps > screens.steps;
    screens = { steps, goBack };
    // With an entry of its own, the way back from the new screen does not reload the frames below it.
    addEntries(isOpening && hasFrameMoved ? lastDepth + 1 : 0);
  },

  addLayer(close) {
    const layer = { close };
    layers.push(layer);
    addEntries();
    return () => {
      layers = layers.filter((other) => other !== layer);
    };
  },

  followFrame() {
    hasFrameMoved = true;
    return lastDepth;
  },

  passFrameEntries(position) {
    // Not every browser can distinguish the app's entries from those of frames.
    if (isPassingEntries || position > lastDepth || !window.navigation) return;
    isPassingEntries = true;
    // The app's next entry replaces all that are ahead of this one.
    window.navigation.back().finished?.catch(endPassing);
  },

  closeTopLayer: () => void layers.at(-1)?.close(),
};
