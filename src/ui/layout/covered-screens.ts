/**
 * A browser gives a covered screen no size. React Native Web would report that to every `onLayout` on it, and the whole
 * screen would render again as if it had shrunk to nothing, while the shopper waits for the screen in front. Here only
 * what is displayed reports its size.
 */
export function ignoreCoveredScreens(): void {
  const Observer = window.ResizeObserver;
  window.ResizeObserver = class extends Observer {
    constructor(onResize: ResizeObserverCallback) {
      super((entries, observer) => {
        const displayed = entries.filter(({ target }) => target.getClientRects().length > 0);
        if (displayed.length > 0) onResize(displayed, observer);
      });
    }
  };
}
