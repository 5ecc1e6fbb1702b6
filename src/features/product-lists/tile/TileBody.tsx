import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ColorVariant, ProductWsDTO } from '@/records/product';
import { Theme } from '@/ui/tokens/design-tokens';
import type { ProductProps } from '../types';
import { MemberPrice, RedeemDate } from './PriceNotes';
import { HeartButton, TileControls } from './TileControls';
import { MakeUpFacts, StandardFacts } from './TileFacts';
import { TilePicture } from './TilePicture';
import { SaleProgress, TilePrice } from './TilePrice';
import type { TileForm } from './tile-form';

interface Props {
  tile: ProductProps;
  form: TileForm;
  isOut: boolean;
  hasControls: boolean;
  onChooseColour: (colour: ColorVariant) => void;
}

/** Picture, facts and price. The price keeps to the tile's foot, so that those of neighbours stand on one line. */
export function TileBody({ tile, form, isOut, hasControls, onChooseColour }: Props) {
  const product = tile.productData as ProductWsDTO;
  const { flashSaleData } = tile;
  const [isStepperOpen, setStepperOpen] = useState(false);

  const isCompact = form === 'compact';
  // The try-on strip sells the shade that is worn, and offers no other.
  const isMakeUp = BuConfigFlags.isEnableMakeUpPlpLayout() && !isCompact;
  const hasPriceNotes = !isMakeUp && !isCompact && !flashSaleData;
  const shown = { tile, form, isOut };
  const controls = hasControls && <TileControls {...shown} onStepperOpen={setStepperOpen} />;
  return (
    <>
      <TilePicture {...shown}>
        {form === 'column' && hasControls && !tile.isDisableHeartIcon && <HeartButton tile={tile} />}
      </TilePicture>
      <View style={[styles.texts, form === 'column' ? styles.below : styles.beside]}>
        {isMakeUp ? <MakeUpFacts {...shown} onChoose={onChooseColour} /> : <StandardFacts {...shown} />}
        {tile.subtitle}
        <View style={styles.foot}>
          {flashSaleData && !isCompact && <SaleProgress product={product} sale={flashSaleData} />}
          {hasPriceNotes && !tile.isAds && <MemberPrice product={product} />}
          <View style={styles.priceLine}>
            <TilePrice
              tile={tile}
              isInline={isCompact || Boolean(tile.isAds)}
              keepsLine={form === 'column' && !tile.isAds}
              isSmall={isCompact}
              isCovered={isStepperOpen && form === 'column' && !isOut}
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
  texts: { gap: zeplinSize(5) },
  below: { flexGrow: 1, marginTop: zeplinSize(8) },
  beside: { flex: 1, minWidth: 0, alignSelf: 'stretch' },
  corner: { alignSelf: 'flex-end' },
  foot: { marginTop: 'auto', gap: zeplinSize(3) },
  // Controls that find no room beside a long price take a line of their own.
  priceLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: zeplinSize(4) },
});
