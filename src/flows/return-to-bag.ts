import { FAScreenNameNPageTypes } from '@/analytics/fa-screen-name-n-page-types';
import { NavigationService } from '@/navigation/navigation-service';

/**
 * Returns to the page from which the shopper went to choose a store: the checkout, or the bag on its own or as a tab.
 */
export function returnToBag(): void {
  const names = NavigationService.navigationRef.current?.getRootState()?.routes.map(({ name }) => name) ?? [];
  const bag = FAScreenNameNPageTypes.checkout_my_cart;
  if (names.some((name) => /checkoutmain/i.test(name))) NavigationService.navigate('CheckoutMain');
  else if (names.includes(bag)) NavigationService.navigate(bag);
  else NavigationService.navigate('Main', { screen: 'Cart' });
}
