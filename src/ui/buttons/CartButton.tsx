import { NavigationContext, StackActions } from '@react-navigation/native';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import type { Routes } from '@/navigation/routes';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { AppImage } from '../media/AppImage';
import { Images } from '../pictures/images';
import { TestIds } from '../test-ids';
import { CustomText } from '../text/CustomText';
import { Colors, Theme, Typography } from '../tokens/design-tokens';
import { CustomTouchableOpacity } from './CustomTouchableOpacity';

const { zeplinSize } = Theme;

export interface CartButtonProps {
  style?: StyleProp<ViewStyle>;
  /** The colour of the bag itself. */
  rightCartColor?: string;
  /** The colour of its outline. */
  rightCartBorderColor?: string;
  /** The colour of the count. */
  rightCartFontColor?: string;
  /** Shows an empty bag as an outline only. */
  transparentBgColorWhenBagNumNull?: boolean;
  /** Runs before the bag opens. */
  cartCallback?: () => void;
  testId?: string;
}

/** The bag with its number of items; opens it. */
export function CartButton({
  style,
  rightCartColor = Colors.black,
  // An outline in a separate colour would be invisible on some bars.
  rightCartBorderColor = rightCartColor,
  rightCartFontColor = Colors.white,
  transparentBgColorWhenBagNumNull = true,
  cartCallback,
  testId = TestIds.buttonMyBag,
}: CartButtonProps) {
  const navigation = useContext(NavigationContext);
  const count = useAppSelector(CartSelectors.bagCount);
  const isExpressLayout = MarketHelper.isShowHKExpressLayout();
  const open = () => {
    if (!navigation) return;
    cartCallback?.();
    const params: Routes['checkout_my_cart'] = { showBackButton: true };
    navigation.dispatch(StackActions.push(FAScreenNameNPageTypes.checkout_my_cart, params));
  };
  const isHollow = transparentBgColorWhenBagNumNull && count < 1;
  const name = count > 0 ? I18n.translate('ui_button_bagWithCount', { R1: count }) : I18n.translate('ui_button_bag');

  return (
    <CustomTouchableOpacity {...TestIds.testID(testId)} aria-label={name} onPress={open} style={[styles.area, style]}>
      {isExpressLayout ? (
        <AppImage source={Images.icon_express_bag()} style={styles.expressBag} tintColor={rightCartBorderColor} />
      ) : (
        <>
          {!isHollow && (
            <AppImage source={Images.header_my_bag_content()} style={styles.bag} tintColor={rightCartColor} />
          )}
          <AppImage source={Images.header_my_bag()} style={styles.bag} tintColor={rightCartBorderColor} />
        </>
      )}
      {count > 0 && (
        <CustomText
          isTiny
          numberOfLines={1}
          style={[styles.count, { color: isExpressLayout ? Colors.black : rightCartFontColor }]}
        >
          {count}
        </CustomText>
      )}
    </CustomTouchableOpacity>
  );
}

const styles = StyleSheet.create({
  area: { width: zeplinSize(47), height: zeplinSize(60), alignItems: 'center', justifyContent: 'center' },
  bag: {
    position: 'absolute',
    width: zeplinSize(30),
    height: zeplinSize(30),
    left: zeplinSize(8.5),
    top: zeplinSize(15),
  },
  expressBag: { width: zeplinSize(25), height: zeplinSize(25) },
  count: {
    position: 'absolute',
    top: zeplinSize(27),
    left: 0,
    right: 0,
    textAlign: 'center',
    fontFamily: Typography.fontFamily.medium,
    fontSize: Typography.zeplin.font9,
  },
});
