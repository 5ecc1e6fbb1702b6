import { useEffect } from 'react';
import type * as onPhones from './bring-into-view';

export const bringIntoView: typeof onPhones.bringIntoView = (_page, view) =>
  (view as unknown as HTMLElement).scrollIntoView({ block: 'nearest' });

/**
 * The browser scrolls to the field before the page has resized for the keyboard; the docked button would then cover it.
 */
export const useFieldAboveKeyboard: typeof onPhones.useFieldAboveKeyboard = (page) => {
  useEffect(() => {
    const node = page.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    const observer = new ResizeObserver(() => {
      const field = document.activeElement;
      if (field?.matches('input, textarea') && node.contains(field)) field.scrollIntoView({ block: 'nearest' });
    });
    observer.observe(node);
    return () => observer.disconnect();
  }, [page]);
};
