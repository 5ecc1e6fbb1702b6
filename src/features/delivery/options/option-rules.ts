import { I18n } from '@/config/language/i18n';
import type { CartWsDTO, DeliveryModeList } from '@/records/cart';
import { freeLabel } from '@/rules/bag/amounts';
import { getCurrentDeliveryMode } from '@/rules/bag/delivery-class';
import { getDeliveryFreePrice } from '@/rules/bag/delivery-fees';

export const STANDARD = 0;
export const EXPRESS = 1;
export type OptionIndex = typeof STANDARD | typeof EXPRESS;

export const isPickup = (cart: CartWsDTO): boolean => getCurrentDeliveryMode(cart) === 'CC';

export const optionName = (option: OptionIndex, cart: CartWsDTO): string =>
  I18n.translate(
    `checkout_option_${isPickup(cart) ? 'pickup' : 'home'}_${option === EXPRESS ? 'express' : 'standard'}`,
  );

/** The cart's own option has the price in the cart, which considers free delivery; the other has its list price. */
export function priceOf(option: OptionIndex, cart: CartWsDTO, modes?: DeliveryModeList): string {
  const type = (isPickup(cart) ? ['PICKUP_IN_STORE', 'PICKUP_EXPRESS'] : ['HOME', 'HOME_EXPRESS'])[option];
  if (cart.deliveryMode?.type === type) return getDeliveryFreePrice(cart);
  const { value } =
    modes?.zoneDeliveryModeValues?.find(
      ({ deliveryMode, zone }) => deliveryMode?.type === type && zone?.code === cart.selectedZone?.code,
    ) ?? {};
  return ((value?.value ?? 0) > 0 && value?.formattedValue) || freeLabel();
}

/** Changes with the address, the store and the kind of delivery, but not with the option. */
export const destinationOf = (cart: CartWsDTO): string =>
  isPickup(cart) ? `store ${cart.pickupStore?.name}` : `home ${cart.deliveryAddress?.id}`;

interface Situation {
  /** The page allows a new choice. */
  refreshDeliveryOption: boolean;
  hasTimeSlot: boolean;
  canChooseExpress: boolean;
  /** The last requested option for this destination, by the shopper or by the row. */
  chosen?: OptionIndex;
}

/**
 * The row's automatic choice after a check of the cart. It only replaces a choice when express has become impossible.
 */
export function automaticChoice(situation: Situation): OptionIndex | undefined {
  const { refreshDeliveryOption, hasTimeSlot, canChooseExpress, chosen } = situation;
  if (!refreshDeliveryOption || hasTimeSlot) return undefined;
  if (chosen === undefined) return canChooseExpress ? EXPRESS : STANDARD;
  return chosen === EXPRESS && !canChooseExpress ? STANDARD : undefined;
}
