import { StyleSheet, View } from 'react-native';
import type { ColorVariant, ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CustomText } from '@/ui/CustomText';
import { Colors, Theme, Typography } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import { Rating } from '@/ui/Rating';
import type { ProductProps } from '../types';
import { ColourChooser } from './ColourChooser';
import { PromotionTag } from './PromotionTag';
import { HeartButton, TileControls } from './TileControls';
import { TileName } from './TileName';
import { TilePicture } from './TilePicture';
import { TilePrice } from './TilePrice';
import { useStateOf } from './use-state-of';

/** The tile of markets that sell mostly make-up: the colours stand on it. A chosen colour changes brand and name alone. */
export function MakeUpTile({ tile, isOut }: { tile: ProductProps; isOut: boolean }) {
  const { productData, isAlgolia, isAds } = tile;
  const product = productData as ProductWsDTO | undefined;
  const [colour, setColour] = useStateOf<ColorVariant | undefined>(product?.code, undefined);
  const isSmall = tile.isARViewDesign;
  const isRow = !isSmall && tile.isRowMode;
  const isBeside = isRow || isSmall;
  const hasArrows = isAds && tile.showProductSliderButtons;
  return (
    <>
      {isBeside && <TilePicture tile={tile} isOut={isOut} size={Theme.zeplinSize(isSmall ? 56 : 112)} />}
      <View style={isBeside ? styles.beside : styles.below}>
        {!isBeside && (
          <TilePicture tile={tile} isOut={isOut}>
            {!tile.isDisableHeartIcon && (
              <View style={styles.heart}>
                <HeartButton tile={tile} />
              </View>
            )}
          </TilePicture>
        )}
        <ColourChooser
          colours={product?.ovraColorVariantProductData}
          chosenCode={colour?.productCode ?? product?.defaultVariantCode ?? product?.code}
          onChoose={setColour}
        />
        <TileName
          product={
            colour ? { ...product, ...colour, masterBrand: colour.masterBrand ?? product?.masterBrand } : productData
          }
          isHit={isAlgolia}
          lines={isBeside ? 2 : 3}
          isMakeUp
          isSmall={isSmall}
        />
        {product?.promotionFirstTag ? (
          <PromotionTag
            product={productData}
            isOut={isOut}
            isRedemptionOffer={tile.isRedemptionOffer}
            isSmall={isSmall}
          />
        ) : (
          <View style={styles.rating}>
            {!tile.isDisableRatingView && (
              <>
                <Rating
                  number={ProductUtils.getPDPRating(productData)}
                  imageFull={Images.iconRatingFull()}
                  imageEmpty={Images.iconRatingEmpty()}
                />
                <CustomText style={styles.reviews}>
                  ({ProductUtils.getPDPProductNumnberOfReview(productData)})
                </CustomText>
              </>
            )}
          </View>
        )}
        <View>
          <TilePrice tile={tile} isSmall={isSmall} hideRating />
          {!hasArrows && !isSmall && (
            <View style={styles.controls}>
              <TileControls tile={tile} isOut={isOut} isRow={isRow} />
            </View>
          )}
        </View>
      </View>
      {isSmall && <TileControls tile={tile} isOut={isOut} />}
    </>
  );
}

const { zeplinSize } = Theme;
const styles = StyleSheet.create({
  beside: { flex: 1, minWidth: 0 },
  below: { width: '100%' },
  heart: { position: 'absolute', right: zeplinSize(6), bottom: zeplinSize(6) },
  rating: { height: zeplinSize(20), marginTop: zeplinSize(5), flexDirection: 'row', alignItems: 'center', gap: 4 },
  reviews: { fontSize: Typography.zeplin.font10, color: Colors.warmGrey },
  controls: { position: 'absolute', right: 0, bottom: 0 },
});
