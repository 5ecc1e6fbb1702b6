import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { ZoneDeliveryModeValue } from '@/records/cart';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { countryOf } from './method-rows';

/** Sets the mode and then the address of the cart, and reloads it. */
export async function deliverToAddress(addressId: string, mode: ZoneDeliveryModeValue): Promise<void> {
  const choice = { deliveryModeId: mode.deliveryMode?.code, zone: mode.zone?.code, orderCountry: countryOf(mode) };
  await ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
  await ask((done, failed) => DeliveryActions.setDeliveryAddress({ addressId }, done, failed));
  FaEventLog.sendFAEventLog(FaEventName.CHECKOUT_ADDRESS);
  if (BuConfigFlags.isEnableStockReserved())
    dispatch(CartActions.postUpdateStockInCart({ action: 'setDeliveryAddress' }));
  await ask((getACartSuccess, getACartFailure) => CartActions.getACart({ getACartSuccess, getACartFailure }));
}
