import { createContext, type Ref, use, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, type ScrollViewProps, type View } from 'react-native';
import { bringIntoView, useFieldAboveKeyboard } from './bring-into-view';

type Reveal = (view: View | null | undefined) => void;

const RevealContext = createContext<Reveal>(() => undefined);

/**
 * Scrolls the surrounding page just far enough to show a view. A phone does this automatically only for text fields.
 */
export const useScrollIntoView = (): Reveal => use(RevealContext);

/** The scrolling body of a page. The focused field stays in view when the keyboard opens. */
export function PageScroll({ ref, children, ...others }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const page = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => page.current as ScrollView, []);
  const [reveal] = useState<Reveal>(() => (view: Parameters<Reveal>[0]) => {
    if (view && page.current) bringIntoView(page.current, view);
  });
  useFieldAboveKeyboard(page);
  return (
    <ScrollView ref={page} keyboardShouldPersistTaps="handled" {...others}>
      <RevealContext value={reveal}>{children}</RevealContext>
    </ScrollView>
  );
}
