import { type RefObject, useEffect } from 'react';
import { type HostInstance, Keyboard, type ScrollView, TextInput } from 'react-native';
import { Spacing } from '../tokens/design-tokens';

/** Leaves room for a field's label and its message. */
const MARGIN = Spacing.larger;

/** React Native has this method, but its types do not name it. */
type WithContent = ScrollView & { getInnerViewRef?(): HostInstance | null };

/** Scrolls a page just far enough to show a view in it. A view outside the page, as in a sheet, is ignored. */
export function bringIntoView(page: WithContent, view: HostInstance): void {
  const content = page.getInnerViewRef?.();
  const frame = page.getNativeScrollRef?.();
  if (!content || !frame) return;
  frame.measureInWindow((_x, frameTop, _width, room) =>
    view.measureInWindow((_left, top, _wide, height) => {
      const isAbove = top < frameTop;
      if (!isAbove && top + height + MARGIN <= frameTop + room) return;
      const scroll = (_: number, y: number) =>
        page.scrollTo({ y: Math.max(0, isAbove ? y - MARGIN : Math.min(y, y + height + MARGIN - room)) });
      view.measureLayout(content, scroll, () => undefined);
    }),
  );
}

export function useFieldAboveKeyboard(page: RefObject<ScrollView | null>): void {
  useEffect(() => {
    let frame = 0;
    const listener = Keyboard.addListener('keyboardDidShow', () => {
      // The page resizes on the same event.
      frame = requestAnimationFrame(() => {
        const field = TextInput.State.currentlyFocusedInput();
        if (field && page.current) bringIntoView(page.current, field);
      });
    });
    return () => {
      listener.remove();
      cancelAnimationFrame(frame);
    };
  }, [page]);
}
