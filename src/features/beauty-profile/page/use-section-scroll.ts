import { useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';
import type { SectionName } from './section-order';

type Block = SectionName | 'summary';

/** Scrolls to a section by the heights above it: a browser reports a new size, but not a new position. */
export function useSectionScroll(sections: SectionName[]) {
  const page = useRef<ScrollView>(null);
  const [heights] = useState(() => new Map<Block, number>());
  return {
    page,
    measure: (block: Block) => (event: LayoutChangeEvent) => heights.set(block, event.nativeEvent.layout.height),
    scrollTo(target: Block) {
      const blocks: Block[] = ['summary', ...sections];
      if (!blocks.includes(target)) return;
      const above = blocks.slice(0, blocks.indexOf(target));
      page.current?.scrollTo({ y: above.reduce((sum, block) => sum + (heights.get(block) ?? 0), 0), animated: true });
    },
  };
}
