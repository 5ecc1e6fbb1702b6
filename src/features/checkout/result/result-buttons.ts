import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import { goHomeAfterOrder, openHome } from '@/features/payment';
import { NavigationService } from '@/navigation/navigation-service';
import type { DockedButtonProps } from '@/ui/buttons/DockedButton';
import type { Outcome } from './find-outcome';

const action = (name: string, onPress: () => void) => ({
  label: I18n.translate(`checkout_thankyou_button_${name}`),
  onPress,
});

const openBag = () => NavigationService.navigate('Main', { screen: 'Cart' });

/** Returns to the page with the pay button. If a link has opened the app, there is none. */
function tryAgain(): void {
  const below = NavigationService.navigationRef.current?.getRootState()?.routes.slice(0, -1) ?? [];
  const at = below.findLastIndex(({ name }) => name !== 'CheckoutPaymentGateway');
  if (at > 0) NavigationService.pop(below.length - at);
  else openBag();
}

function leaveUnpaid(): void {
  Dialogs.showLocalWithTitle('checkout_thankyou_label_backToHomePage', 'checkout_thankyou_label_backToHomePageDesc', {
    leftBtnTxt: I18n.translate('general_cancel'),
    rightBtnTxt: I18n.translate('general_ok'),
    onRightBtnPress: openHome,
  });
}

/** The checkout is closed first, so that Back does not return to it. */
function openOrderHistory(): void {
  openHome();
  NavigationService.navigate('my_account_orderhistory');
}

/** The two buttons at the foot of the result page. */
export function resultButtons(
  outcome: Outcome | undefined,
  hasSavedForLater: boolean,
  askAgain: () => void,
): DockedButtonProps {
  const toHistory = action('orderHistory', openOrderHistory);
  if (outcome?.kind === 'failed') {
    return { ...action('tryAgain', tryAgain), secondary: action('continueShopping', leaveUnpaid) };
  }
  if (outcome?.kind === 'unconfirmed') return { ...action('checkAgain', askAgain), secondary: toHistory };
  return hasSavedForLater
    ? { ...action('continueShopping', goHomeAfterOrder), secondary: action('backToMyBag', openBag) }
    : { ...action('goToHomePage', goHomeAfterOrder), secondary: toHistory };
}
