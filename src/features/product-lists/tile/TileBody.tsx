import { useRef, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ColorVariant } from '@/records/product';
import { STEP_SIZE } from '@/ui/buttons/StepButton';
import { Theme } from '@/ui/tokens/design-tokens';
import type { ProductProps } from '../types';
import { MemberPrice, RedeemDate } from './PriceNotes';
import { HeartButton, TileControls } from './TileControls';
import { MakeUpFacts, StandardFacts } from './TileFacts';
import { TilePicture } from './TilePicture';
import { PRICE_HEIGHT, SaleProgress, TilePrice } from './TilePrice';
import type { TileLayout } from './tile-layout';

interface Props {
  tile: ProductProps;
  form: TileLayout;
  isOut: boolean;
  hasControls: boolean;
  onChooseColour: (colour: ColorVariant) => void;
}

/** Picture, facts and price. The price is at the tile's bottom, so that those of neighbours are aligned. */
export function TileBody({ tile, form, isOut, hasControls, onChooseColour }: Props) {
  const product = tile.productData ?? {};
  const { flashSaleData } = tile;
  const [isPriceCovered, setPriceCovered] = useState(false);
  const widths = useRef({ line: 0, price: 0 });

  const isCompact = form === 'compact';
  // The stepper fills a column's line. A row is wide enough for most prices beside it, but not on a small phone.
  const coverPrice = (stepper: number) => {
    const { line, price } = widths.current;
    setPriceCovered(stepper > STEP_SIZE + 1 && (form === 'column' || (form === 'row' && price + stepper > line)));
  };
  const measure = (part: 'line' | 'price') =>
    form === 'row'
      ? ({ nativeEvent }: LayoutChangeEvent) => {
          widths.current[part] = nativeEvent.layout.width;
        }
      : undefined;
  // The try-on strip sells the selected shade only.
  const isMakeUp = BuConfigFlags.isEnableMakeUpPlpLayout() && !isCompact;
  const hasPriceNotes = !isMakeUp && !isCompact && !flashSaleData;
  const shown = { tile, form, isOut };
  const controls = hasControls && <TileControls {...shown} onStepperWidth={coverPrice} />;
  return (
    <>
      <TilePicture {...shown}>
        {form === 'column' && hasControls && !tile.isDisableHeartIcon && <HeartButton tile={tile} isInCorner />}
      </TilePicture>
      <View style={[styles.texts, form === 'column' ? styles.below : styles.beside]}>
        {isMakeUp ? <MakeUpFacts {...shown} onChoose={onChooseColour} /> : <StandardFacts {...shown} />}
        {tile.subtitle}
        <View style={styles.foot}>
          {flashSaleData && !isCompact && <SaleProgress product={product} sale={flashSaleData} />}
          {hasPriceNotes && !tile.isAds && <MemberPrice product={product} />}
          <View style={styles.priceLine} onLayout={measure('line')}>
            <TilePrice
              tile={tile}
              isInline={isCompact || Boolean(tile.isAds)}
              keepsLine={form === 'column' && !tile.isAds}
              isSmall={isCompact}
              isCovered={isPriceCovered && !isOut}
              onLayout={measure('price')}
            />
            {!isCompact && controls}
          </View>
          {hasPriceNotes && <RedeemDate redeemDate={tile.redeemDate} />}
        </View>
      </View>
      {isCompact && <View style={styles.corner}>{controls}</View>}
    </>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  // The stepper is higher than the price beside it, and reaches into the gap.
  texts: { gap: Math.max(zeplinSize(5), (STEP_SIZE - PRICE_HEIGHT) / 2) },
  below: { flexGrow: 1, marginTop: zeplinSize(8) },
  beside: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  corner: { alignSelf: 'flex-end' },
  foot: { marginTop: 'auto', gap: zeplinSize(3) },
  // Controls that don't fit beside a long price get a separate line.
  priceLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: zeplinSize(4) },
});
