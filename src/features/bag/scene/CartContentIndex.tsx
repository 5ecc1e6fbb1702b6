import { startTransition, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SilentErrorBoundary } from '@/ui/states/SilentErrorBoundary';
import { Spacing } from '@/ui/tokens/design-tokens';
import { bagBlocks } from './blocks';
import type { Bag, BagBlock } from './types';

const isShown = ({ shownIn = 'filled', when }: BagBlock, bag: Bag) =>
  (shownIn === 'both' || (shownIn === 'empty') === bag.isEmpty) && (when?.(bag) ?? true);

/** The content of one bag: its blocks, one below the other. */
export function CartContentIndex({ content }: { content: Omit<Bag, 'isComplete'> }) {
  const [isComplete, setIsComplete] = useState(false);
  useEffect(() => startTransition(() => setIsComplete(true)), []);
  const bag = useMemo(() => ({ ...content, isComplete }), [content, isComplete]);
  return (
    <View style={styles.blocks}>
      {bagBlocks
        .filter((block) => isShown(block, bag))
        .map(({ id, Block }) => (
          <SilentErrorBoundary key={id}>
            <Block bag={bag} />
          </SilentErrorBoundary>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({ blocks: { flexGrow: 1, padding: Spacing.small, gap: Spacing.small } });
