import type { Page } from 'playwright-core';

/** What the system bars cover of the window: the clock above an iPhone's screen, the three buttons below Android's. */
const bars = { top: 59, bottom: 48 };

/** Has to be called before the app opens. */
export async function setSystemBars(page: Page): Promise<void> {
  const session = await page.context().newCDPSession(page);
  const insets = { top: bars.top, topMax: bars.top, bottom: bars.bottom, bottomMax: bars.bottom };
  await session.send('Emulation.setSafeAreaInsetsOverride', { insets });
  // The tests' bundler calls it for each function within one that is sent to the page.
  await page.addInitScript('globalThis.__name = (named) => named');
}

/**
 * The controls that lie under a system bar, where nobody can press them. What scrolls counts only if scrolling cannot
 * bring it out: so everything is scrolled to its start for the upper bar and to its end for the lower one.
 */
export function controlsUnderBars(page: Page): Promise<string[]> {
  return page.evaluate(async ({ top, bottom }) => {
    const roles = ['button', 'link', 'tab', 'switch', 'checkbox', 'radio', 'menuitem', 'option', 'slider', 'combobox'];
    const controls = ['a[href]', 'button', 'input', 'textarea', 'select', ...roles.map((role) => `[role=${role}]`)];
    const { clientWidth, clientHeight } = document.documentElement;

    const scroll = async (toEnd: boolean) => {
      // A list loads and measures more of its rows as it moves.
      for (let turn = 0; turn < 20; turn++) {
        let hasMoved = false;
        for (const element of document.querySelectorAll('*')) {
          if (element.scrollHeight <= element.clientHeight) continue;
          const before = element.scrollTop;
          element.scrollTop = toEnd ? element.scrollHeight : 0;
          hasMoved ||= element.scrollTop !== before;
        }
        if (!hasMoved) return;
        await new Promise((resolve) => setTimeout(resolve, 60));
      }
    };

    /** How much of an element lies between two heights and would get the touch there. */
    const covered = (element: Element, from: number, to: number): number => {
      const box = element.getBoundingClientRect();
      const upper = Math.max(box.top, from);
      const lower = Math.min(box.bottom, to);
      if (lower - upper < 2) return 0;
      const x = Math.min(Math.max((box.left + box.right) / 2, 1), clientWidth - 1);
      const hit = document.elementFromPoint(x, (upper + lower) / 2);
      return hit && (element.contains(hit) || hit.contains(element)) ? lower - upper : 0;
    };

    const find = (from: number, to: number) =>
      [...document.querySelectorAll(controls.join())]
        .filter((control) => {
          if (!control.checkVisibility() || control.closest('[aria-hidden=true], [inert]')) return false;
          if (covered(control, from, to) === 0) return false;
          // A control may reach under the bar with its padding, or with a part of a large picture.
          const content = [...control.querySelectorAll('*')].filter(
            (element) => element.matches('svg, img') || [...element.childNodes].some((node) => node.nodeType === 3),
          );
          const isUnder = (element: Element, enough: number) => {
            const { height } = element.getBoundingClientRect();
            return height - covered(element, from, to) < Math.min(height - 2, enough);
          };
          return isUnder(control, 40) || content.some((element) => isUnder(element, 60));
        })
        .map((control) => {
          const name = control.getAttribute('aria-label') || control.textContent || control.outerHTML;
          const { top: y, height } = control.getBoundingClientRect();
          return `"${name.slice(0, 60)}" at ${Math.round(y)}, ${Math.round(height)} high`;
        });

    await scroll(false);
    const above = find(0, top);
    let below: string[] = [];
    // A button may still slide in, and a list may load more of its rows: what is on its way is looked at again.
    for (let look = 0; look < 5; look++) {
      await scroll(true);
      below = find(clientHeight - bottom, clientHeight);
      if (below.length === 0) break;
      await new Promise((resolve) => setTimeout(resolve, 500));
    }
    return [...above, ...below];
  }, bars);
}

/** Lists that end where the lower bar begins, as if the page were cut off there. They should run on under it. */
export function cutOffLists(page: Page): Promise<string[]> {
  return page.evaluate(({ bottom }) => {
    const end = document.documentElement.clientHeight - bottom;
    return [...document.querySelectorAll('div')]
      .filter((list) => {
        if (list.scrollHeight - list.clientHeight < 2 || !list.checkVisibility()) return false;
        if (list.closest('[aria-hidden=true], [inert]')) return false;
        return getComputedStyle(list).overflowY === 'auto' && Math.abs(list.getBoundingClientRect().bottom - end) < 2;
      })
      .map((list) => `cut off: "${(list.textContent ?? '').slice(0, 60)}"`);
  }, bars);
}
