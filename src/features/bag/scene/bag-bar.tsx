import { StyleSheet } from 'react-native';
import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { CartWsDTO } from '@/records/cart';
import { expressModeIcon } from '@/rules/bag/express-mode-icon';
import { orderAllows } from '@/rules/kinds';
import { Button } from '@/ui/buttons/Button';
import type { ScreenBarProps } from '@/ui/layout/ScreenBar';
import { AppImage } from '@/ui/media/AppImage';
import { Images } from '@/ui/pictures/images';
import { TestIds } from '@/ui/test-ids';
import { Colors, Palette, Spacing } from '@/ui/tokens/design-tokens';
import { goHome } from './CartEmptyModule';

interface Facts {
  isExpressLayout: boolean;
  showBackButton: boolean;
  /** When it has slid up, the part behind the status bar must be empty. */
  isAway: boolean;
  cart: CartWsDTO | undefined;
  onHeight(height: number): void;
}

function edit(cart: CartWsDTO): void {
  if (orderAllows(cart, 'edit')) NavigationService.push('MyBagEditPage');
  else Dialogs.showApiError(I18n.translate('vaz2uz_cart_no_edit'));
}

/** The bag's top bar. Hong Kong's express layout has its own colour and logo, and leads back to the home. */
export function bagBar({ isExpressLayout, showBackButton, isAway, cart, onHeight }: Facts): ScreenBarProps {
  const logo = isExpressLayout && !isAway && expressModeIcon('express_logo');
  const title = I18n.translate(isExpressLayout ? 'express_layout_myBag' : 'home_button_bottom_mybag');
  const right = cart?.entries?.length ? (
    <Button
      kind="plain"
      label={I18n.translate('mybag_lable_Edit')}
      testId={TestIds.myBagBtnEdit}
      labelStyle={isExpressLayout && styles.onTheme}
      onPress={() => edit(cart)}
    />
  ) : undefined;
  return {
    title: isAway ? '' : title,
    back: !isAway && (isExpressLayout || showBackButton) ? 'arrow' : 'none',
    onBack: isExpressLayout ? goHome : undefined,
    right: isAway ? undefined : right,
    appBar: {
      onLayout: ({ nativeEvent }) => onHeight(nativeEvent.layout.height),
      ...(isExpressLayout && { bgColor: Colors.expressLayoutThemeBlue, showLine: false }),
      ...(logo && { customView: <AppImage source={Images[logo]()} style={styles.logo} /> }),
    },
  };
}

const styles = StyleSheet.create({
  logo: { width: 24, height: 24, marginRight: Spacing.smaller },
  onTheme: { color: Palette.text },
});
