import type { DeliveryEstimate } from '@/records/cart';
import type { PaymentDeliveryOption } from '@/records/product';

/** By `sequence`. An exchange sort: methods of equal sequence may be swapped. */
export function sortBySequence(methods: PaymentDeliveryOption[]): PaymentDeliveryOption[] {
  const list = [...methods];
  for (let at = 0; at < list.length; at += 1) {
    for (let later = at + 1; later < list.length; later += 1) {
      const [one, other] = [list[at], list[later]];
      if (one && other && Number(other.sequence) < Number(one.sequence)) [list[at], list[later]] = [other, one];
    }
  }
  return list;
}

/** The two backends name a method differently, but share a word: "HOME_DELIVERY" and "HOME". */
const compareDeliveryName = (deliveryModeType?: string, mapToKey?: string): boolean =>
  Boolean(deliveryModeType && mapToKey?.split('_').some((word) => deliveryModeType.split('_').includes(word)));

/** The first matching estimate, if it has a date. */
export function estimateFor({ mapToKey }: PaymentDeliveryOption, estimates: DeliveryEstimate[]) {
  const estimate = estimates.find(({ deliveryModeType }) => compareDeliveryName(deliveryModeType, mapToKey));
  return estimate?.startDate ? estimate : undefined;
}

export interface ExpressFacts {
  isHomeDelivery: boolean;
  isMacau: boolean;
  offersHomeDelivery: boolean;
  offersPickup: boolean;
}

/** Catalogue codes for the destination and the arrival time of an express order. */
export function expressMessageCodes({ isHomeDelivery, isMacau, offersHomeDelivery, offersPickup }: ExpressFacts) {
  if (!(isHomeDelivery ? offersHomeDelivery : offersPickup)) return undefined;
  const way = isHomeDelivery ? 'FD' : isMacau ? 'MACAU_CCE' : 'CCE';
  return { title: `PDP_EXPRESS_VIP_${way}_DELIVERY_TO_MSG`, time: `PDP_EXPRESS_VIP_${way}_TIME_MSG` };
}
