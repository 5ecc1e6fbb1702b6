import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '@/config/language/i18n';
import { StorePickUpPage } from '@/features/delivery';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { KeyboardAvoider } from '@/ui/layout/KeyboardAvoider';
import { ScreenBar } from '@/ui/layout/ScreenBar';
import { Palette } from '@/ui/tokens/design-tokens';

/** The choice of the pharmacy at which prescribed medicine is collected. */
export default function Vaz2UzPickupStore() {
  useEffect(() => {
    const onSuccess = () => dispatch(DeliveryActions.getAllDeliveryModesForCart());
    dispatch(CartActions.mybagInit({ isSubscription: false, refreshAllCart: true, onSuccess }));
  }, []);

  return (
    // Without a `Screen`: the list has a foot of its own.
    <KeyboardAvoider style={styles.page}>
      <ScreenBar title={I18n.translate('vaz2uz_pickup_store_title')} />
      <StorePickUpPage isPharmacyOnly />
    </KeyboardAvoider>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Palette.surface } });
