/** The element itself, or the closest around it, that has something to scroll. */
function scrollerOf(element: Element | null): Element | undefined {
  for (let one = element; one; one = one.parentElement) {
    if (one.scrollHeight > one.clientHeight + 1 && /auto|scroll/.test(getComputedStyle(one).overflowY)) return one;
  }
}

/** Beside the frame of a wide window, and over the app's bars, nothing scrolls. There the wheel moves what is in the middle. */
export function scrollFromEverywhere(): void {
  window.addEventListener('wheel', ({ target, deltaY, defaultPrevented, ctrlKey, shiftKey }) => {
    if (defaultPrevented || ctrlKey || shiftKey || scrollerOf(target as Element)) return;
    const middle = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    scrollerOf(middle)?.scrollBy({ top: deltaY });
  });
}
