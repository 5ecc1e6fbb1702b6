import { StyleSheet, View } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartValidationResult, CartWsDTO, OrderEntryWsDTO } from '@/records/cart';
import { getInsufficientProduct, getOutOfStockProduct } from '@/rules/bag/error-entries';
import { expressModeIcon } from '@/rules/bag/express-mode-icon';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import type { AppBarProps } from '@/ui/layout/AppBar';
import { Card } from '@/ui/layout/Card';
import { Screen } from '@/ui/layout/Screen';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { useLoad } from '@/ui/states/page-load';
import { CustomText } from '@/ui/text/CustomText';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { DeliveryProductModule } from '../lines/DeliveryProductModule';
import { CartInformationModule } from '../summary/CartInformationModule';

/** The colour and the logo of the express bag's top bar. */
function expressAppBar(): AppBarProps {
  const logo = expressModeIcon('express_logo');
  return {
    bgColor: Colors.expressLayoutThemeBlue,
    showLine: false,
    customView: logo && <AppImage source={Images[logo]()} style={styles.logo} />,
  };
}

interface StandardBag {
  cart: CartWsDTO;
  validation?: CartValidationResult;
}

/** A validation that fails marks no line. */
async function loadStandardBag(): Promise<StandardBag> {
  const { carts } = await ask<{ carts?: CartWsDTO[] }>((onSuccess, onFail) =>
    CartActions.getAllCarts({ onSuccess, onFail }),
  );
  const cart = carts?.find(({ cartUsage }) => cartUsage === 'STANDARD');
  if (!cart) throw new Error('The member has no standard cart');
  const check = { validation: 'CART_PAGE', cartId: cart.code, fullError: true };
  const validation = await ask((done, failed) => CartActions.validateCart(check, done, failed)).catch(
    (refusal: CartValidationResult | undefined) => refusal,
  );
  return { cart, validation };
}

function stockOf({ product }: OrderEntryWsDTO, { cart, validation }: StandardBag) {
  const isSame = (other: OrderEntryWsDTO) => other.product?.code === product?.code;
  return {
    isOutOfStock: getOutOfStockProduct(cart.entries, validation).some(isSame),
    isInsuffient: getInsufficientProduct(cart.entries, validation).find(isSame)?.availableAmount,
  };
}

function showStandardBag(): void {
  dispatch(CartActions.setIsExpressMode(false));
  NavigationService.goBack();
}

/** Shows the standard bag after the express bag's lines were added to it. */
export default function ExpressToStandardBag() {
  const load = useLoad(loadStandardBag);
  return (
    <Screen
      title={I18n.translate('express_layout_myBag')}
      appBar={expressAppBar()}
      header={
        <View style={styles.done}>
          <AppImage source={Images.express_to_standard_tick()} style={styles.tick} />
          <CustomText role="status" variant="bodyStrong" style={styles.doneText}>
            {I18n.translate('express_to_standard_bag_title')}
          </CustomText>
        </View>
      }
      load={load}
      ground="page"
      isPadded
      button={{ label: I18n.translate('express_to_standard_bag_bottom_button'), onPress: showStandardBag }}
    >
      {(bag) => (
        <>
          <View style={styles.heading}>
            <CustomText role="heading" variant="heading">
              {I18n.translate('express_to_standard_bag_header_text1')}
            </CustomText>
            <CustomText variant="caption" color="accent">
              {I18n.translate('express_to_standard_bag_header_text2')}
            </CustomText>
          </View>
          <Card isList>
            {bag.cart.entries?.map((entry) => (
              <DeliveryProductModule
                key={entry.entryNumber}
                item={entry}
                isDisableEditQuantity
                expressToStandardCartData={stockOf(entry, bag)}
              />
            ))}
          </Card>
          <CartInformationModule isExpressToStandard ifFromCheckout />
        </>
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({
  logo: { width: 24, height: 24, marginRight: Spacing.smaller },
  done: {
    padding: Spacing.base,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.small,
    backgroundColor: Palette.accentTint,
  },
  tick: { width: 24, height: 24 },
  doneText: { flex: 1 },
  heading: { gap: Spacing.smallest },
});
