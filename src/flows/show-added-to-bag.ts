import { Toast } from '@/alerts/toast';
import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';

const openBag = () => NavigationService.navigate('checkout_my_cart', { showBackButton: true });

/** Says that a product is in the bag now, and leads there. The bag itself shows it anyway. */
export function showAddedToBag(): void {
  const page = NavigationService.currentRouteName();
  if (page === 'Cart' || page === 'checkout_my_cart') return;
  const way = { label: I18n.translate('ui_toast_viewBag'), onPress: openBag };
  Toast.show(I18n.translate('pdp_alertMessage_ItemAdded'), { duration: 3000, way });
}
