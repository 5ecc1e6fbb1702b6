import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { DeliveryModeList, ZoneDeliveryModeValue } from '@/records/cart';
import { currentStore } from '@/store/current-store';
import { lower } from './amounts';
import { isExpressDeliveryMethod, isMacauCCEEnable } from './delivery-class';

type ModeList = DeliveryModeList | null | undefined;

const ofType = (type: string, modes: ModeList) =>
  modes?.zoneDeliveryModeValues?.find(({ deliveryMode }) => deliveryMode?.type === type);

/** The mode code to send for a delivery of this type, such as "HOME_EXPRESS". */
export const getSetDeliveryModeCode = (type: string, modes: ModeList): string =>
  ofType(type, modes)?.deliveryMode?.code ?? '';
export const getSetDeliveryModeZone = (type: string, modes: ModeList): string => ofType(type, modes)?.zone?.code ?? '';

export const getCountryCodeWith = (code: string | undefined, modes: ModeList): string | undefined =>
  code ? modes?.zoneDeliveryModeValues?.find(({ deliveryMode }) => deliveryMode?.code === code)?.zone?.code : undefined;

/** The configuration keys of the zones in which the market does not offer a delivery method. */
const skippedZones = {
  standard: { home: 'SKIP_HD_ZONE', pickup: 'SKIP_CCS_ZONE' },
  express: { home: 'SKIP_FD_ZONE', pickup: 'SKIP_CCE_ZONE' },
};

/** The modes that the current bag may choose from; if there are zones to choose from too, those of the selected one. */
export function getActiveDeliveryModeList(zones?: { label?: string }[], selected?: number): ZoneDeliveryModeValue[] {
  const state = currentStore.state();
  const offered = state?.delivery?.allDeliveryModes?.zoneDeliveryModeValues;
  if (!offered || !currentStore.region() || !state.app?.buConfigList) return [];

  const inExpressBag = state.cart.isExpressMode;
  const { CARTS = {} } = BuConfigFlags._getBuConfigList();
  const byZone = CARTS.SELECT_DELIVERY_MODE_DROPDOWN_ENABLE === true && zones && selected !== undefined;

  return offered.filter(({ deliveryMode, zone }) => {
    const type = lower(deliveryMode?.type);
    const isExpress = isExpressDeliveryMethod(deliveryMode);
    if (inExpressBag && (!isExpress || type.includes('sf'))) return false;
    if (!inExpressBag && isExpress && !(zone?.code === 'mo' && isMacauCCEEnable())) return false;
    if (byZone && zone?.name !== zones[selected]?.label) return false;
    const list = skippedZones[inExpressBag ? 'express' : 'standard'][type.includes('pickup') ? 'pickup' : 'home'];
    return !(CARTS[list] ?? []).map(String).includes(String(zone?.code));
  });
}
