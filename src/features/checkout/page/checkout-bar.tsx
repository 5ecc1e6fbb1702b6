import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { MarketHelper } from '@/config/market-helper';
import { NavigationService } from '@/navigation/navigation-service';
import { expressModeIcon } from '@/rules/bag/express-mode-icon';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import type { ScreenBarProps } from '@/ui/layout/ScreenBar';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { Colors, Spacing } from '@/ui/tokens/design-tokens';
import type { CheckoutActions } from './types';

/** The top bar. In Hong Kong's express layout it has its own look, and going back releases the reserved stock. */
export function checkoutBar(actions: CheckoutActions, isBusy: boolean): ScreenBarProps {
  const title = I18n.translate('checkout_main_title');
  if (!MarketHelper.isShowHKExpressLayout()) return { title };

  const onBack = async () => {
    if (isBusy) return;
    await actions
      .whileBusy(() => ask((done, failed) => CartActions.postUpdateStockInCart({ action: 'cartPage' }, done, failed)))
      .catch(() => {});
    if (NavigationService.currentRouteName() === 'CheckoutMain') NavigationService.goBack();
  };
  const logo = expressModeIcon('express_logo');
  const customView = logo ? <AppImage source={Images[logo]()} style={styles.logo} /> : undefined;
  return { title, onBack, appBar: { bgColor: Colors.expressLayoutThemeBlue, showLine: false, customView } };
}

const styles = StyleSheet.create({ logo: { width: 24, height: 24, marginRight: Spacing.smaller } });
