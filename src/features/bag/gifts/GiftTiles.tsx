import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GwpPrintMessage } from '@/records/cart';
import { Spacing } from '@/ui/tokens/design-tokens';
import { type Target, toggleGift } from '../changes/bag-changes';
import { GiftTile } from './GiftTile';

/** Gifts to choose from. The selection follows the backend's answer, never the press itself. */
export function GiftTiles({ gifts, target }: { gifts: GwpPrintMessage[]; target: Target }) {
  const isChoosing = useRef(false);

  async function choose(gift: GwpPrintMessage): Promise<void> {
    if (isChoosing.current) return;
    isChoosing.current = true;
    await toggleGift(target, gift);
    isChoosing.current = false;
  }

  return (
    <View style={styles.tiles}>
      {gifts.map((gift) => (
        <GiftTile
          key={`${gift.promoNumber} ${gift.gwpMessageEntity?.product?.code}`}
          gift={gift}
          onPress={() => choose(gift)}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tiles: { gap: Spacing.smaller } });
