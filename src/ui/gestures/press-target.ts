/** A pointer that moved less than this has pressed, not dragged. */
const STILL = 10;

const DOUBLE_PRESS_MS = 350;

interface Press {
  control: Element;
  box: DOMRect;
  x: number;
  y: number;
}

/** The control that a click on an element presses, or the element itself. */
const controlOf = (element: EventTarget | null): Element | null =>
  element instanceof Element ? (element.closest('a, button, label, [tabindex="0"]') ?? element) : null;

/** Whether a press arrives at another control than it began on. Drags, and clicks by keyboard or code, do not count. */
function hasMissed({ control, x, y }: Press, event: MouseEvent): boolean {
  if (!event.isTrusted || event.detail === 0) return false;
  if (Math.hypot(event.clientX - x, event.clientY - y) > STILL) return false;
  return [event.target, document.elementFromPoint(x, y)].every((element) => controlOf(element) !== control);
}

/** What a press can open or close: a screen, a sheet or an alert. */
const pageOf = (control: Element): Element | null => control.closest('main, [role=dialog], [role=alertdialog]');

const isInFront = (page: Element): boolean => page.isConnected && !page.closest('[inert]');

/**
 * Browsers send a click to whatever is under the pointer on release. If the layout has shifted meanwhile, that is another
 * control, or none. Here the control that was pressed gets the click, as on phones. If it was removed, hidden or covered
 * meanwhile, nothing gets it: a touch that closes a sheet must not press what is below.
 *
 * The second of two quick presses, too, is meant for the control that got the first. If that one has opened another page
 * or closed its own, nothing gets it: it would press what is in the same place there, such as a tab or "Place order".
 */
export function keepPressOnTarget(): void {
  let press: Press | undefined;
  let previous: { page: Element | null; at: number } | undefined;
  const isMeantForPrevious = ({ detail, timeStamp }: MouseEvent): boolean =>
    detail > 1 && previous?.page != null && timeStamp - previous.at < DOUBLE_PRESS_MS && !isInFront(previous.page);
  const begin = ({ target, clientX: x, clientY: y }: PointerEvent) => {
    const control = controlOf(target);
    press = control ? { control, box: control.getBoundingClientRect(), x, y } : undefined;
  };
  // After a touch, browsers send this one on release, too. It would focus a field, which opens the on-screen keyboard.
  const keepFocus = (event: MouseEvent) => {
    if (isMeantForPrevious(event) || (press && hasMissed(press, event))) event.preventDefault();
  };
  const end = (click: MouseEvent) => {
    const begun = press;
    press = undefined;
    if (isMeantForPrevious(click)) {
      click.stopImmediatePropagation();
      click.preventDefault();
      return;
    }
    if (begun) previous = { page: pageOf(begun.control), at: click.timeStamp };
    if (!begun || !hasMissed(begun, click)) return;
    click.stopImmediatePropagation();
    click.preventDefault();
    const { control, box } = begun;
    const { left, top, width } = control.getBoundingClientRect();
    const hasMoved = left !== box.left || top !== box.top;
    if (hasMoved && width > 0 && !control.closest('[inert]')) control.dispatchEvent(new MouseEvent('click', click));
  };
  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('mousedown', keepFocus, true);
  window.addEventListener('click', end, true);
}
