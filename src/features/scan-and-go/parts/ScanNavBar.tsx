import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { CustomTouchableOpacity } from '@/ui/buttons/CustomTouchableOpacity';
import { IconButton } from '@/ui/buttons/IconButton';
import { useTopInset } from '@/ui/layout/use-insets';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';

interface Props {
  isScanStore: boolean;
  isFlash: boolean;
  storeName?: string;
  cartCount: number;
  onPressBack: () => void;
  /** None without a camera. */
  onPressFlash?: () => void;
  onPressNotice: () => void;
  onPressCart: () => void;
  onPressChangeStore: () => void;
}

const t = I18n.translate;
const tintColor = Palette.textOnDark;

function StoreChoiceBar({ isFlash, onPressFlash, onPressNotice }: Props) {
  return (
    <>
      <View style={styles.middle}>
        <CustomText role="heading" variant="title" color="textOnDark">
          {t('scanAndGo_label_title')}
        </CustomText>
      </View>
      <View style={[styles.side, styles.end]}>
        {onPressFlash && (
          <IconButton
            icon={isFlash ? Images.btn_flashOn() : Images.btn_flashOff()}
            label={t(isFlash ? 'scanAndGo_button_flashOff' : 'scanAndGo_button_flashOn')}
            tintColor={tintColor}
            onPress={onPressFlash}
          />
        )}
        <IconButton
          icon={Images.icon_notice()}
          label={t('scanAndGo_button_notice')}
          tintColor={tintColor}
          onPress={onPressNotice}
        />
      </View>
    </>
  );
}

function ProductBar({ storeName, cartCount, onPressCart, onPressChangeStore }: Props) {
  return (
    <>
      <CustomTouchableOpacity
        aria-label={`${t('scanAndGo_button_changeStore')}: ${storeName}`}
        onPress={() => onPressChangeStore()}
        style={styles.middle}
      >
        <View style={styles.pill}>
          <CustomText variant="bodyStrong" numberOfLines={1}>
            {storeName}
          </CustomText>
        </View>
        <View style={styles.row}>
          <CustomText variant="caption" color="textOnDark">
            {t('scanAndGo_button_changeStore')}
          </CustomText>
          <AppImage source={Images.icon_rightArrow()} style={styles.arrow} />
        </View>
      </CustomTouchableOpacity>
      <CustomTouchableOpacity
        aria-label={t('scanAndGo_button_basket', { count: cartCount })}
        onPress={() => onPressCart()}
        style={styles.cart}
      >
        <AppImage source={Images.btn_cart()} tintColor={tintColor} style={styles.cartIcon} />
        {cartCount > 0 && (
          <CustomText variant="bodyStrong" color="textOnDark">
            {cartCount}
          </CustomText>
        )}
      </CustomTouchableOpacity>
    </>
  );
}

/** Covers the top of the camera's preview. */
export function ScanNavBar(props: Props) {
  return (
    <View style={[styles.bar, { top: useTopInset() }]}>
      <View style={props.isScanStore ? styles.side : styles.narrowSide}>
        <IconButton
          icon={Images.icon_arrow_back()}
          label={t('ui_button_back')}
          tintColor={tintColor}
          testId={TestIds.buttonBack}
          onPress={props.onPressBack}
        />
      </View>
      {props.isScanStore ? <StoreChoiceBar {...props} /> : <ProductBar {...props} />}
    </View>
  );
}

const row = { flexDirection: 'row', alignItems: 'center' } as const;
const CART_WIDTH = 68;
const styles = StyleSheet.create({
  bar: { ...row, position: 'absolute', zIndex: 1, left: 0, right: 0, minHeight: 66 },
  row,
  side: { ...row, width: 2 * Spacing.touch + Spacing.smallest, paddingHorizontal: Spacing.smallest },
  narrowSide: { ...row, width: CART_WIDTH, paddingHorizontal: Spacing.smallest },
  end: { justifyContent: 'flex-end' },
  middle: { flex: 1, alignItems: 'center', gap: 2, paddingHorizontal: Spacing.smallest },
  pill: {
    maxWidth: '100%',
    paddingVertical: 4,
    paddingHorizontal: Spacing.small,
    borderRadius: 16,
    backgroundColor: Palette.surface,
  },
  arrow: { width: 14, height: 14 },
  cart: {
    ...row,
    width: CART_WIDTH,
    height: 48,
    justifyContent: 'center',
    gap: 4,
    borderTopLeftRadius: 24,
    borderBottomLeftRadius: 24,
    backgroundColor: Colors.tolvarGreen,
  },
  cartIcon: { width: 22, height: 22 },
});
