import { useEffect } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import type { CheckoutActions, RowProps } from '@/features/checkout';
import { NavigationService } from '@/navigation/navigation-service';
import { ask } from '@/store/ask';
import { currentCart } from '@/store/current-cart';
import { DeliveryActions } from '@/store/delivery/actions';
import { Card } from '@/ui/layout/Card';
import { Images } from '@/ui/pictures/images';
import { CustomText } from '@/ui/text/CustomText';
import { AddressText } from '../address-list/AddressText';
import { applyNewAddress, openAddressChoice } from '../address-list/open-address-choice';
import { RowButton } from '../RowButton';

/** A cart without a billing address gets the last used one; the service puts it on the cart. */
async function billAsLastTime(actions: CheckoutActions): Promise<void> {
  const { paymentAddress, deliveryMode } = currentCart();
  if (paymentAddress) return;
  const request = () =>
    ask((done, failed) => DeliveryActions.getLastusedBillingAddress(deliveryMode?.type ?? '', done, failed));
  // After a failure the card asks the shopper for an address.
  const last = await actions.whileBusy(request).catch(() => undefined);
  if (Object.keys(last || {}).length === 0) return;
  // The shopper has not chosen anything yet, so the delivery option and its price stay those of the bag.
  await actions.refreshCart();
}

/** The checkout's card for the billing address, in markets that ask for one. */
export function CheckoutBillingAddress({ page }: RowProps) {
  const { cart, actions } = page;
  useEffect(() => void billAsLastTime(actions), [actions]);
  const openNewAddress = () =>
    NavigationService.navigate('AddressDetailPage', {
      formId: BuConfigFlags.getAddressCreateFormId(),
      onAddAddressSuccess: (address) => applyNewAddress(actions, address, true),
    });
  return (
    <Card title={I18n.translate('checkout_main_label_billingAddress')}>
      <RowButton
        testID="billing-address"
        icon={Images.icon_checkout_receipt()}
        onPress={() => openAddressChoice(page, true, openNewAddress)}
      >
        {cart.paymentAddress ? (
          <AddressText address={cart.paymentAddress} />
        ) : (
          <CustomText variant="body" color="textMuted">
            {I18n.translate('checkout_main_label_createNewAddress')}
          </CustomText>
        )}
      </RowButton>
    </Card>
  );
}
