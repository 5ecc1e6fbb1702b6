import type { ZoneDeliveryModeValue } from '@/records/cart';
import type { StoreRecord } from '@/records/store';

type Modes = ZoneDeliveryModeValue[];

const isForMacau = ({ deliveryMode }: ZoneDeliveryModeValue) => /macau/i.test(deliveryMode?.code ?? '');

export const homeExpressMode = (modes: Modes) =>
  modes.findLast(({ deliveryMode }) => deliveryMode?.type === 'HOME_EXPRESS');

/** Stores in Macau have a separate mode. */
export function pickupExpressMode(modes: Modes, store: StoreRecord) {
  const inMacau = store.address?.country?.isocode === 'MO' ? modes.findLast(isForMacau) : undefined;
  return inMacau ?? modes.findLast((mode) => mode.deliveryMode?.type === 'PICKUP_EXPRESS' && !isForMacau(mode));
}
