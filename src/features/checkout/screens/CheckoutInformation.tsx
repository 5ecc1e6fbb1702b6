import { I18n } from '@/config/language/i18n';
import { DeliveryProductsListModule, sectionsOf } from '@/features/bag';
import type { ScreenProps } from '@/navigation/routes';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';
import { Screen } from '@/ui/layout/Screen';

/** All lines of one of the checkout's sections, read-only. */
export default function CheckoutInformation({ route }: ScreenProps<'CheckoutInformation'>) {
  const { type, supplierName } = route.params;
  const cart = useAppSelector(CartSelectors.getCartResponse);
  const sections = sectionsOf(cart).filter(
    (section) =>
      section.type === type && (type !== 'TYPE_SUPPLIER_DIRECT_DELIVERY' || section.group?.name === supplierName),
  );
  return (
    <Screen
      title={I18n.translate('checkout_information_title')}
      testID="checkout-information"
      ground="page"
      isPadded
      isEmpty={sections.length === 0}
    >
      {sections.map((section) => (
        <DeliveryProductsListModule key={section.key} section={section} cart={cart} />
      ))}
    </Screen>
  );
}
