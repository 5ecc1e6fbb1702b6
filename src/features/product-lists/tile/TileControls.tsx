import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { ProductUtils } from '@/rules/product/product-utils';
import { quantityLimit } from '@/rules/product/stock';
import { useAppSelector } from '@/store/use-app-selector';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { STEP_SIZE } from '@/ui/buttons/StepButton';
import { NumberStep } from '@/ui/inputs/NumberStep';
import { AppImage } from '@/ui/media/AppImage';
import { ToolTips } from '@/ui/overlays/ToolTips';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Theme, Typography } from '@/ui/tokens/design-tokens';
import type { ProductProps } from '../types';
import { useAbTestSettings } from './ab-test-settings';
import { changeQuantity } from './bag-changes';
import { lineInBag } from './bag-requests';
import { openProduct } from './open-product';
import { pressTileBell, pressTileHeart } from './personal-lists';
import { useReminder } from './reminders';
import { PRICE_HEIGHT } from './TilePrice';
import type { TileLayout } from './tile-layout';
import { usePersonalStatus } from './use-personal-status';

interface Props {
  tile: ProductProps;
  form: TileLayout;
  isOut: boolean;
  /** The stepper expands over its neighbours, and closes again. */
  onStepperWidth?: (width: number) => void;
}

export function HeartButton({ tile, isInCorner }: { tile: ProductProps; isInCorner?: boolean }) {
  const { isHeart } = usePersonalStatus(tile.productData);
  return (
    <CustomTouchableOpacity
      aria-label={`${I18n.translate(isHeart ? 'productTile_button_unwish' : 'productTile_button_wish')}, ${ProductUtils.getPDPProductName(tile.productData)}`}
      hitSlop={6}
      onPress={() => pressTileHeart(tile)}
      style={[styles.heart, isInCorner && styles.inCorner]}
    >
      <AppImage source={isHeart ? Images.icon_product_fav_() : Images.icon_product_fav()} style={styles.heartSign} />
    </CustomTouchableOpacity>
  );
}

/** For products out of stock: requests a notification when they are back. */
function NotifyMeButton({ tile, isShort }: { tile: ProductProps; isShort?: boolean }) {
  const { isNotify } = usePersonalStatus(tile.productData);
  const text = I18n.translate(isNotify ? 'pdp_button_notifyMe_done' : 'pdp_button_notifyMe');
  return (
    <CustomTouchableOpacity
      aria-label={`${text}, ${ProductUtils.getPDPProductName(tile.productData)}`}
      hitSlop={7}
      onPress={() => pressTileBell(tile)}
      style={[styles.pill, isShort && styles.circle, isNotify && styles.chosen]}
    >
      <AppImage
        source={isNotify ? Images.icon_notifyme_clicked() : Images.icon_notifyme_normal()}
        style={styles.bell}
      />
      {!isShort && (
        <CustomText numberOfLines={1} style={styles.pillText}>
          {text}
        </CustomText>
      )}
    </CustomTouchableOpacity>
  );
}

/** How many of the product the bag holds. */
function BagStepper({ tile, onStepperWidth }: Pick<Props, 'tile' | 'onStepperWidth'>) {
  const product = tile.productData;
  const frame = useRef<View>(null);
  const held = useAppSelector((state) => lineInBag(state, product)?.quantity ?? 0);
  const isExpress = useAppSelector((state) => state.cart.isExpressMode);
  const { stepperColour } = useAbTestSettings();
  const limit = quantityLimit(product, product?.flashSalePrice);
  const isForPharmacy = ProductUtils.getIsPrescriptionProduct(product) && !isExpress && marketFacts().needsPrescription;
  const isDisabled = isForPharmacy || (limit === 0 && held === 0);
  const showLimit = () =>
    ToolTips.showLimit(frame.current, I18n.translate('orderHistory_detail_label_max_quantity_reached'));
  const showSaleLimit = () =>
    ToolTips.showLimit(
      frame.current,
      ProductUtils.getMaximumQtyReachedToolTipsMessage(product, product?.flashSalePrice),
    );
  const change = (quantity: number) => {
    if (quantity > held && tile.onCartClickAnimation) {
      frame.current?.measureInWindow((x, y) => tile.onCartClickAnimation?.(x, y));
    }
    return changeQuantity(tile, quantity, showLimit);
  };
  return (
    <View ref={frame} style={styles.stepperPlace}>
      <NumberStep
        code={ProductUtils.getProductVariantCode(product)}
        productData={{ name: ProductUtils.getPDPProductName(product) }}
        defaultValue={held}
        max={limit}
        onChange={change}
        isSubscription={ProductUtils.isSubscriptionOnly(product)}
        jumpToPDP={() => openProduct(tile)}
        isDisableNumberAddToCart={tile.isDisableNumberAddToCart}
        showDisableAlertOnAddToCart={tile.showDisableAlertOnAddToCart}
        isButtonDisable={isDisabled}
        isVersionBorderColour={isDisabled ? Colors.warmGrey : stepperColour}
        isFlashSale={tile.flashSaleData !== undefined}
        showMaximumQtyReachedToolTips={showSaleLimit}
        style={styles.stepper}
        onLayout={({ nativeEvent }) => onStepperWidth?.(nativeEvent.layout.width)}
      />
    </View>
  );
}

function ReminderButton({ tile }: { tile: ProductProps }) {
  const reminder = useReminder(tile);
  if (!reminder) return null;
  const { isReminded, toggle } = reminder;
  return (
    <CustomTouchableOpacity
      aria-pressed={isReminded}
      hitSlop={6}
      onPress={toggle}
      style={[styles.pill, styles.atEnd, !isReminded && styles.remind]}
    >
      <CustomText numberOfLines={1} style={styles.pillText}>
        {I18n.translate(isReminded ? 'flashsale_cancelReminder' : 'flashsale_remindMe')}
      </CustomText>
    </CustomTouchableOpacity>
  );
}

/** What the shopper can do with the product without opening it. */
export function TileControls({ tile, form, isOut, onStepperWidth }: Props) {
  const isRow = form === 'row';
  const { flashSaleData, isDisableHeartIcon, isDisableNotifyIcon, isDisableCartButton, isAds } = tile;
  if (flashSaleData && flashSaleData.layoutType !== 'OPENING') return <ReminderButton tile={tile} />;
  const canNotify = isOut && !isDisableNotifyIcon && !isAds;
  return (
    <View style={[styles.controls, styles.atEnd]}>
      {isRow && !isDisableHeartIcon && <HeartButton tile={tile} />}
      {canNotify && (isRow || !isDisableCartButton) && <NotifyMeButton tile={tile} isShort={!isRow} />}
      {!isOut && !isDisableCartButton && <BagStepper tile={tile} onStepperWidth={onStepperWidth} />}
    </View>
  );
}

const { zeplinSize } = Theme;
const ABOVE_PRICE = (PRICE_HEIGHT - STEP_SIZE) / 2;
const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', gap: zeplinSize(8) },
  // Aligned with the price, which is the first line beside it. In a row that wraps, phones ignore a margin above.
  atEnd: { marginLeft: 'auto', top: ABOVE_PRICE, marginBottom: ABOVE_PRICE },
  // The stepper expands over its neighbours, so that nothing moves under the finger.
  stepperPlace: { width: STEP_SIZE, height: STEP_SIZE },
  stepper: { position: 'absolute', right: 0 },
  heart: {
    width: zeplinSize(32),
    height: zeplinSize(32),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: zeplinSize(16),
    backgroundColor: Colors.white,
  },
  inCorner: { position: 'absolute', right: zeplinSize(6), bottom: zeplinSize(6) },
  heartSign: { width: zeplinSize(20), height: zeplinSize(20) },
  pill: {
    maxWidth: zeplinSize(130),
    height: STEP_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: zeplinSize(4),
    paddingHorizontal: zeplinSize(9),
    borderRadius: STEP_SIZE / 2,
    backgroundColor: Colors.grey,
  },
  remind: { backgroundColor: Colors.sunflowerYellow },
  circle: { width: STEP_SIZE, paddingHorizontal: 0 },
  chosen: { backgroundColor: Colors.aqua },
  bell: { width: zeplinSize(16), height: zeplinSize(16) },
  pillText: { flexShrink: 1, fontSize: Typography.zeplin.font11, fontFamily: Typography.fontFamily.medium },
});
