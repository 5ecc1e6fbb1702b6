import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';
import { ask } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import type { FieldsOf } from '@/store/request-types';
import { countryOf } from './method-rows';

type DeliveryChoice = FieldsOf<typeof DeliveryActions.setDeliveryMode>['payload'];

/**
 * Sets the mode. A home delivery to another country takes the address from the cart: the checkout asks for one there.
 */
export async function deliverBy(mode: ZoneDeliveryModeValue, choice: DeliveryChoice, cart: CartWsDTO): Promise<void> {
  await ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
  const [from, to] = [cart.deliveryAddress?.country?.isocode, countryOf(mode)];
  if (!from || !to || from === to || !lower(mode.deliveryMode?.type).includes('home')) return;
  // The mode is set by now. An address that stays is refused with the order, and can be changed in the checkout.
  await ask((done, failed) =>
    DeliveryActions.removeDeliveryAddressOfCart(undefined, undefined, undefined, done, failed),
  ).catch(() => undefined);
}

/** Sets the mode and then the address of the cart, and reloads it. */
export async function deliverToAddress(addressId: string, mode: ZoneDeliveryModeValue): Promise<void> {
  const choice = { deliveryModeId: mode.deliveryMode?.code, zone: mode.zone?.code, orderCountry: countryOf(mode) };
  await ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
  await ask((done, failed) => DeliveryActions.setDeliveryAddress({ addressId }, done, failed));
  FaEventLog.sendFAEventLog(FaEventName.CHECKOUT_ADDRESS);
  if (BuConfigFlags.isEnableStockReserved())
    dispatch(CartActions.postUpdateStockInCart({ action: 'setDeliveryAddress' }));
  // The choice has been made: a cart that cannot be loaded here is loaded by the bag.
  await ask((getACartSuccess, getACartFailure) => CartActions.getACart({ getACartSuccess, getACartFailure })).catch(
    () => undefined,
  );
}
