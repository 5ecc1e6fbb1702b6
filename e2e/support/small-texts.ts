import type { Page } from 'playwright-core';

/** The smallest size that everybody can read, and that of texts without room for more (`isTiny`), in points. */
const sizes = { readable: 11, tiny: 8 };

/**
 * The visible texts that are drawn smaller, with their sizes. `CustomText` itself keeps all but the tiny ones readable,
 * so it is mostly the lettering of drawings that can fall below. Pictures of products are images and don't count, nor do
 * pages in frames and the name in the shop's logo.
 */
export const smallTexts = (page: Page): Promise<string[]> =>
  page.evaluate(({ readable, tiny }) => {
    const found = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { parentElement: element, data } = texts.currentNode as Text;
      if (!element || /^\s*(tolvary)?\s*$/.test(data) || !element.checkVisibility({ visibilityProperty: true }))
        continue;
      // The lettering of a drawing is scaled with it.
      const isDrawn = element instanceof SVGGraphicsElement;
      const size =
        Number.parseFloat(getComputedStyle(element).fontSize) * (isDrawn ? (element.getScreenCTM()?.a ?? 1) : 1);
      if (size < (isDrawn ? readable : tiny) - 0.05) found.add(`${data.trim().slice(0, 60)}: ${size.toFixed(1)}`);
    }
    return [...found];
  }, sizes);
