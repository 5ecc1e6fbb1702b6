/** A pointer that moved less than this has pressed, not dragged. */
const STILL = 10;

interface Press {
  target: Element;
  box: DOMRect;
  x: number;
  y: number;
}

/**
 * For browsers, which give a click to whatever lies under the pointer when it lifts. If content that has just arrived
 * moved the page, that is another control, or none. On phones a press belongs to what it began on; here too, then.
 */
export function keepPressOnTarget(): void {
  let press: Press | undefined;
  const begin = ({ target, clientX: x, clientY: y }: PointerEvent) => {
    press = target instanceof Element ? { target, box: target.getBoundingClientRect(), x, y } : undefined;
  };
  const end = (click: MouseEvent) => {
    const begun = press;
    press = undefined;
    // Keys and other code click without a pointer.
    if (!begun || !click.isTrusted || click.detail === 0 || !begun.target.isConnected) return;
    if (Math.hypot(click.clientX - begun.x, click.clientY - begun.y) > STILL) return;
    const { left, top } = begun.target.getBoundingClientRect();
    if (begun.target.contains(click.target as Node) || (left === begun.box.left && top === begun.box.top)) return;
    click.stopImmediatePropagation();
    click.preventDefault();
    begun.target.dispatchEvent(new MouseEvent('click', click));
  };
  window.addEventListener('pointerdown', begin, true);
  window.addEventListener('click', end, true);
}
