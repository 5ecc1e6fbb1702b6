import { useEffect } from 'react';
import { I18n } from '@/config/language/i18n';
import { StorePickUpPage } from '@/features/delivery';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { Screen } from '@/ui/layout/Screen';

/** The choice of the pharmacy at which prescribed medicine is collected. */
export default function Vaz2UzPickupStore() {
  useEffect(() => {
    const onSuccess = () => dispatch(DeliveryActions.getAllDeliveryModesForCart());
    dispatch(CartActions.mybagInit({ isSubscription: false, refreshAllCart: true, onSuccess }));
  }, []);

  return (
    <Screen title={I18n.translate('vaz2uz_pickup_store_title')} scrolls={false}>
      <StorePickUpPage isPharmacyOnly />
    </Screen>
  );
}
