import type { ViewProps } from 'react-native';

// A list recycles its lines, so their order in the DOM is not the one on the screen, which the Tab key has to follow.

const lineOf = (element: Element) => element.closest<HTMLElement>('[data-line]');
const lineIndexOf = (element: Element) => Number(lineOf(element)?.dataset.line);

function followLines(event: KeyboardEvent): void {
  if (event.key !== 'Tab') return;
  const inPage = [
    ...(event.currentTarget as Element).querySelectorAll<HTMLElement>('button, input, [tabindex]'),
  ].filter((stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.offsetParent);
  // The header's and the footer's controls keep their positions.
  const inLines = inPage.filter(lineOf).sort((one, other) => lineIndexOf(one) - lineIndexOf(other));
  const onScreen = inPage.map((stop) => (lineOf(stop) ? inLines.shift() : stop));
  const at = onScreen.indexOf(event.target as HTMLElement);
  if (at < 0) return;
  const step = event.shiftKey ? -1 : 1;
  const next = onScreen[at + step];
  if (next === inPage[inPage.indexOf(event.target as HTMLElement) + step]) return;
  if (next) {
    event.preventDefault();
    next.focus();
  } else {
    // The browser moves the focus out of the list from its first or last control.
    inPage[at]?.focus({ preventScroll: true });
  }
}

/** For the view around a list. In the capture phase, because controls stop the propagation of their key presses. */
export const tabOrderOfList = { onKeyDownCapture: followLines } as ViewProps;

/** For the view of each line. */
export const tabOrderOfLine = (index: number) => ({ dataSet: { line: index } }) as ViewProps;
