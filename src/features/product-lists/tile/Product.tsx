import { memo, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { BuConfigFlags } from '@/config/bu-config-flags';
import { I18n } from '@/config/i18n';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CartSelectors } from '@/store/cart-selectors';
import { ProductInterestActions } from '@/store/product-interest/actions';
import type { RootState } from '@/store/root-reducer';
import { AppImage } from '@/ui/AppImage';
import { CustomTouchableOpacity } from '@/ui/CustomTouchableOpacity';
import { Colors, Theme } from '@/ui/design-tokens';
import { Images } from '@/ui/images';
import type { ProductProps } from '../types';
import { MakeUpTile } from './MakeUpTile';
import { openProduct } from './open-product';
import { MemberPrice, ProductNotes, RedeemDate } from './PriceNotes';
import { PromotionTag } from './PromotionTag';
import { checkProductStatus } from './personal-lists';
import { HeartButton, TileControls } from './TileControls';
import { TileName } from './TileName';
import { TilePicture } from './TilePicture';
import { TilePlaceholder } from './TilePlaceholder';
import { TilePrice } from './TilePrice';
import { useSocialProof } from './use-social-proof';

/** Whether the product cannot be bought now; of a hit in express mode, whether the express store has none. */
function useIsOut({ productData, isFromNotifyMe }: ProductProps): boolean {
  const isExpress = useSelector((state: RootState) => state.cart.isExpressMode);
  const store = useSelector(CartSelectors.getExpressStoreId);
  if (isFromNotifyMe && ProductUtils.isBackInStock(productData as ProductWsDTO)) return false;
  return ProductUtils.isOutOfStock(productData, isExpress, `store${store}`);
}

/** A sponsored product tells its sponsor that it was seen. */
function useViewBeacon({ isAds, productData }: ProductProps): void {
  const dispatch = useDispatch();
  const url = isAds ? (productData as ProductWsDTO | undefined)?.productBeacons?.OnViewBeacon : undefined;
  useEffect(() => {
    if (url) dispatch(ProductInterestActions.addBeacons({ url, eventName: 'fsproduct OnViewBeacon' }));
  }, [url, dispatch]);
}

function SliderArrow({ isNext, onPress }: { isNext?: boolean; onPress?: () => void }) {
  return (
    <CustomTouchableOpacity
      aria-label={I18n.translate(isNext ? 'productTile_button_next' : 'productTile_button_previous')}
      hitSlop={10}
      onPress={() => onPress?.()}
      style={styles.arrow}
    >
      <AppImage
        source={isNext ? Images.arrow_right_discover() : Images.arrow_left_discover()}
        style={styles.arrowSign}
      />
    </CustomTouchableOpacity>
  );
}

/** The standard tile: in a row beside its picture, in a column below it, or small for the try-on strip. */
function StandardTile({ tile, isOut }: { tile: ProductProps; isOut: boolean }) {
  const { productData, isAlgolia, isAds, flashSaleData } = tile;
  const isSmall = tile.isARViewDesign;
  const isRow = !isSmall && tile.isRowMode;
  const hasArrows = isAds && tile.showProductSliderButtons;
  const socialProof = useSocialProof(tile);
  const isComing = flashSaleData !== undefined && flashSaleData.layoutType !== 'OPENING';
  const controls = !hasArrows && <TileControls tile={tile} isOut={isOut} isRow={isRow} />;
  const rowPicture = zeplinSize(isSmall ? 56 : tile.isSmallImage ? 80 : 112);
  return (
    <>
      {hasArrows && <SliderArrow onPress={tile.onNextButtonClick} />}
      {(isRow || isSmall) && <TilePicture tile={tile} isOut={isOut} size={rowPicture} />}
      <View style={[styles.texts, !isRow && !isSmall && styles.below]}>
        {!isRow && !isSmall && (
          <TilePicture tile={tile} isOut={isOut}>
            {!tile.isDisableHeartIcon && (
              <View style={styles.heart}>
                <HeartButton tile={tile} />
              </View>
            )}
          </TilePicture>
        )}
        {!tile.isDisablePromotionView && (
          <PromotionTag
            product={productData}
            isOut={isOut}
            isRedemptionOffer={tile.isRedemptionOffer}
            isSmall={isSmall}
            isRow={isRow}
          />
        )}
        <View style={styles.name}>
          <TileName
            product={productData}
            isHit={isAlgolia}
            lines={isRow || isSmall ? 2 : 3}
            isSmall={isSmall}
            isLevel={!isRow && !isSmall}
          />
        </View>
        <View style={[styles.bottom, isSmall && styles.smallBottom]}>
          <View style={styles.prices}>
            <TilePrice tile={tile} isSmall={isSmall} isRow={isRow} hideRating={tile.isDisableRatingView} />
            {!flashSaleData && !isSmall && (
              <>
                {!isAds && <MemberPrice product={productData} isRow={isRow} />}
                <ProductNotes product={productData} socialProof={socialProof} />
                <RedeemDate redeemDate={tile.redeemDate} />
              </>
            )}
          </View>
          {!isSmall && <View style={isComing ? styles.reminder : styles.controls}>{controls}</View>}
        </View>
      </View>
      {hasArrows && <SliderArrow isNext onPress={tile.onNextButtonClick} />}
      {isSmall && controls}
    </>
  );
}

function Tile(props: ProductProps) {
  const tile = props.productData ? props : { ...props, productData: props.model?.product };
  const { productData, isARViewDesign: isSmall, isEditMode, isChecked, leftRightPadding } = tile;
  const isRow = !isSmall && tile.isRowMode;
  const isOut = useIsOut(tile);
  useViewBeacon(tile);
  const frame: StyleProp<ViewStyle> = [
    styles.frame,
    (isRow || isSmall || (tile.isAds && tile.showProductSliderButtons)) && styles.row,
    isSmall ? styles.small : styles.white,
    leftRightPadding !== undefined && { paddingHorizontal: leftRightPadding },
    tile.isEnableShadow && styles.shadow,
    tile.width !== undefined && { width: tile.width },
    tile.style,
  ];
  if (!productData) return <TilePlaceholder isRow={isRow || isSmall} style={frame} />;
  return (
    <CustomTouchableOpacity
      // It holds buttons, and a browser allows none inside a button.
      role={isEditMode ? 'checkbox' : 'link'}
      aria-checked={isEditMode ? Boolean(isChecked) : undefined}
      aria-label={`${ProductUtils.getPDPBrandName(productData)} ${ProductUtils.getPDPProductName(productData)}`}
      activeOpacity={tile.disableHighLight ? 1 : 0.6}
      // Two in a row stand so close that the reach of one would lie over the other's buttons.
      hitSlop={isRow ? reach : undefined}
      onPress={() => openProduct(tile)}
      style={frame}
    >
      {isEditMode && (
        <AppImage
          source={isChecked ? Images.tolvary_tick_selected() : Images.tolvary_tick_unselected()}
          style={[styles.tick, !isRow && styles.tickOver]}
        />
      )}
      {BuConfigFlags.isEnableMakeUpPlpLayout() ? (
        <MakeUpTile tile={tile} isOut={isOut} />
      ) : (
        <StandardTile tile={tile} isOut={isOut} />
      )}
    </CustomTouchableOpacity>
  );
}

/** One product, wherever the app lists products. Without a record it keeps the product's place. */
export const Product = Object.assign(memo(Tile), { checkProductStatus });

const { zeplinSize } = Theme;
const reach = { top: zeplinSize(8), bottom: zeplinSize(8), left: zeplinSize(15), right: zeplinSize(15) };
const styles = StyleSheet.create({
  frame: { padding: zeplinSize(8), borderRadius: zeplinSize(14) },
  white: { backgroundColor: Colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(12) },
  small: { flex: 1, alignItems: 'center', padding: 0, paddingHorizontal: 10 },
  shadow: {
    shadowColor: Colors.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.1,
    shadowRadius: 8,
    elevation: 3,
  },
  tick: { width: zeplinSize(22), height: zeplinSize(22) },
  tickOver: { position: 'absolute', zIndex: 1, left: zeplinSize(14), top: zeplinSize(14) },
  arrow: { width: zeplinSize(24), height: zeplinSize(44), alignItems: 'center', justifyContent: 'center' },
  arrowSign: { width: zeplinSize(16), height: zeplinSize(16) },
  texts: { flex: 1, minWidth: 0 },
  below: { flex: 0, width: '100%' },
  heart: { position: 'absolute', right: zeplinSize(6), bottom: zeplinSize(6) },
  name: { marginTop: zeplinSize(5) },
  bottom: { marginTop: zeplinSize(5) },
  smallBottom: { marginTop: 2 },
  prices: { gap: zeplinSize(2) },
  // The stepper opens over the price, which keeps its place.
  controls: { position: 'absolute', right: 0, bottom: 0 },
  reminder: { alignItems: 'flex-start', marginTop: zeplinSize(6) },
});
