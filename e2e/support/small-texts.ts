import type { Page } from 'playwright-core';

/** The smallest size that everybody can read, in points. */
const readable = 11;

/**
 * The visible texts that are drawn smaller than that, with their sizes. Pictures of products are images and don't
 * count, nor do pages in frames and the name in the shop's logo.
 */
export const smallTexts = (page: Page): Promise<string[]> =>
  page.evaluate((least) => {
    const found = new Set<string>();
    const texts = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
    while (texts.nextNode()) {
      const { parentElement: element, data } = texts.currentNode as Text;
      if (!element || /^\s*(tolvary)?\s*$/.test(data) || !element.checkVisibility({ visibilityProperty: true }))
        continue;
      // The lettering of a drawing is scaled with it.
      const scale = element instanceof SVGGraphicsElement ? (element.getScreenCTM()?.a ?? 1) : 1;
      const size = Number.parseFloat(getComputedStyle(element).fontSize) * scale;
      if (size < least - 0.05) found.add(`${data.trim().slice(0, 60)}: ${size.toFixed(1)}`);
    }
    return [...found];
  }, readable);
