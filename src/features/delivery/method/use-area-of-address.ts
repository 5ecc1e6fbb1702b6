import { useRef } from 'react';
import { I18n } from '@/config/language/i18n';
import { marketFacts } from '@/config/market-facts';
import { type CheckoutPage, useCheckoutEvent } from '@/features/checkout';
import type { CartWsDTO, DeliveryModeList } from '@/records/cart';
import { getDeliveryFreePrice } from '@/rules/bag/delivery-fees';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';

/** The cart's mode in the zone of its address, while it has that of another zone. */
function modeAtAddress({ deliveryMode, deliveryZone, selectedZone }: CartWsDTO, modes?: DeliveryModeList) {
  if (!deliveryZone?.code || deliveryZone.code === selectedZone?.code) return undefined;
  return modes?.zoneDeliveryModeValues?.find(
    (one) => one.deliveryMode?.code === deliveryMode?.code && one.zone?.code === deliveryZone.code,
  );
}

/**
 * Where the fee depends on the zone, a cart keeps the zone that was chosen in the bag, even when its address is in
 * another. This sets that of the address. Each address is tried once, so it ends even if the backend stores nothing.
 */
export function useAreaOfAddress({ actions }: CheckoutPage): void {
  const tried = useRef<string>(undefined);
  useCheckoutEvent('updateCart', async () => {
    const { deliveryAddress, deliveryMode } = currentCart();
    const mode = modeAtAddress(currentCart(), storeState().delivery.allDeliveryModes);
    const attempt = `${deliveryAddress?.id} ${deliveryMode?.code}`;
    if (!marketFacts().pricesDeliveryByZone || !deliveryAddress || !mode || tried.current === attempt) return;
    tried.current = attempt;
    const isSet = await actions.selectDeliveryOption();
    // A change to the other option meanwhile has a notice of its own.
    if (!isSet || currentCart().deliveryMode?.code !== deliveryMode?.code) return;
    const values = { R1: mode.zone?.name ?? '', R2: getDeliveryFreePrice(currentCart()) };
    actions.mark({ deliveryNotice: I18n.translate('checkout_delivery_areaChanged', values) });
  });
}
