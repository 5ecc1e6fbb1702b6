import type { CartWsDTO, ZoneDeliveryModeValue as Option } from '@/records/cart';
import type { StoreRecord } from '@/records/store';
import { lower } from '@/rules/bag/amounts';
import { isExpressDeliveryMethod, isMacauCCE } from '@/rules/bag/delivery-class';
import type { DeliveryChoice } from '@/store/delivery/actions';
import type { StoreLocatorParams } from '../routes';

export interface Situation {
  params: StoreLocatorParams;
  cart: CartWsDTO;
  isExpressBag: boolean;
  offered: Option[];
}

const typeOf = ({ deliveryMode }: Option) => lower(deliveryMode?.type);
const isForMacau = ({ deliveryMode }: Option) => isMacauCCE({ deliveryMode });

function optionFor(store: StoreRecord, { params, cart, isExpressBag, offered }: Situation): Option | undefined {
  if (params.isShowSFLocker) return offered.find((option) => typeOf(option) === 'sf_locker');
  if (params.isCrossborder) return offered.find((option) => typeOf(option).includes('threepl'));
  if (store.address?.country?.isocode === 'MO') return offered.find(isForMacau);

  const staysExpress =
    !params.isDisableAutoToExpress &&
    isExpressDeliveryMethod(cart.deliveryMode) &&
    !isMacauCCE(cart) &&
    store.pickupExpressEligible;
  const type = isExpressBag || staysExpress ? 'pickup_express' : 'pickup_in_store';
  return offered.find((option) => typeOf(option) === type && !isForMacau(option));
}

/** How a cart gets to a store, a locker or a counter across the border; undefined when none of these is offered. */
export function pickupChoice(store: StoreRecord, situation: Situation): DeliveryChoice | undefined {
  const option = optionFor(store, situation);
  if (!option) return undefined;
  return {
    deliveryModeId: option.deliveryMode?.code,
    storeId: store.name,
    zone: option.zone?.code,
    orderCountry: situation.params.isCrossborder || (store.address?.country?.isocode ?? ''),
  };
}
