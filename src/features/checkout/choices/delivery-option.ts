import { InsiderStringKey } from '@/analytics/insider-string-key';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import type { CartWsDTO, ZoneDeliveryModeValue } from '@/records/cart';
import { getCurrentDeliveryMode, isMacauCCE } from '@/rules/bag/delivery-class';
import { type OptionIndex, optionOf, STANDARD } from '@/rules/bag/delivery-option';
import { ask, change } from '@/store/ask';
import { CartActions } from '@/store/cart/actions';
import { currentCart } from '@/store/current-cart';
import { storeState } from '@/store/current-store';
import { DeliveryActions } from '@/store/delivery/actions';
import { showCheckoutFailure } from '../order/show-checkout-failure';
import { emitCheckoutEvent } from '../page/events';
import { loadCart } from '../page/load-cart';
import type { CheckoutSession } from '../page/session';
import { watchReservation } from '../page/stock-reservation';
import { preparePayment } from './payment-lists';

/** The mode of the standard (0) or the express (1) option for a cart. */
function modeOfOption(cart: CartWsDTO, index: OptionIndex, offered: ZoneDeliveryModeValue[] = []) {
  const codeOf = (type: string) =>
    offered.find(({ deliveryMode }) => deliveryMode?.type === type)?.deliveryMode?.code ?? '';
  const kind = getCurrentDeliveryMode(cart);
  if (kind === 'XBORDER_HD') return { deliveryModeId: codeOf('HOME_XBORDER') };
  if (kind !== 'CC') return { deliveryModeId: codeOf(index === STANDARD ? 'HOME' : 'HOME_EXPRESS') };
  // Macau has one option. Its mode has the same type as Hong Kong's, which accepts no store there.
  if (isMacauCCE(cart)) return { deliveryModeId: cart.deliveryMode?.code ?? '', storeId: cart.pickupStore?.name };
  const toLocker = BuConfigFlags.isSFLockerEnable() && cart.deliveryZone?.code === 'sf';
  const deliveryModeId = toLocker ? 'SFLOCKER' : codeOf(index === STANDARD ? 'PICKUP_IN_STORE' : 'PICKUP_EXPRESS');
  return { deliveryModeId, storeId: cart.pickupStore?.name };
}

const modeFor = (index: OptionIndex) =>
  modeOfOption(currentCart(), index, storeState().delivery.allDeliveryModes?.zoneDeliveryModeValues);

/** Where the fee depends on it: the cart keeps the zone with which its mode was set, even for an address in another. */
const zoneOfAddress = () => (marketFacts().pricesDeliveryByZone ? currentCart().deliveryZone?.code : undefined);

function isOnCart(index: OptionIndex): boolean {
  const { deliveryMode, selectedZone } = currentCart();
  const zone = zoneOfAddress();
  return modeFor(index).deliveryModeId === deliveryMode?.code && (!zone || zone === selectedZone?.code);
}

function setMode(index: OptionIndex): Promise<unknown> {
  const orderCountry = currentCart().orderCountry?.isocode;
  const choice = { ...modeFor(index), zone: zoneOfAddress(), skipGetAllCart: true, orderCountry };
  return ask((done, failed) => DeliveryActions.setDeliveryMode(choice, done, failed));
}

const reserveStock = () =>
  change((done, failed) => CartActions.postUpdateStockInCart({ action: 'setDeliveryMode' }, done, failed));

async function changeOption(session: CheckoutSession, index: OptionIndex): Promise<'set' | 'noStock' | 'failed'> {
  try {
    const needsStock = /express/i.test(modeFor(index).deliveryModeId) && BuConfigFlags.isEnableStockReserved();
    await setMode(index);
    if (!needsStock) return 'set';
    const reservation = await reserveStock();
    if (reservation.kind === 'done') return 'set';
    await setMode(STANDARD);
    if (reservation.kind === 'refused') return 'noStock';
    throw reservation.error;
  } catch (error) {
    showCheckoutFailure(session, error);
    return 'failed';
  }
}

/**
 * Resolves with whether the cart has the option. If the stock for express cannot be reserved, it falls back to
 * standard. Without an index the cart keeps its option, and only gets the zone of its address.
 */
export const selectDeliveryOption = (session: CheckoutSession, wanted?: OptionIndex): Promise<boolean> =>
  session.inTurn(async () => {
    if (!session.isOpen) return false;
    const index = wanted ?? optionOf(currentCart());
    const isSet = isOnCart(index);
    const outcome = isSet ? 'set' : await changeOption(session, index);
    if (wanted !== undefined) session.refreshDeliveryOption = true;
    if (!isSet && (await loadCart(session))) {
      watchReservation(session, currentCart());
      await preparePayment(session);
    }
    InsiderTracker.sendEvent(InsiderStringKey.chooseDelivery, {
      delivery_mode: currentCart().deliveryMode?.code ?? '',
    });
    emitCheckoutEvent('updateCart');
    if (outcome === 'noStock') {
      emitCheckoutEvent('updateDeliveryOption', { refreshDeliveryOption: false, isDisableExpress: true });
    }
    return outcome === 'set';
  });
