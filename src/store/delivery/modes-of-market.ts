import type { DeliveryMode, DeliveryModeList, ZoneDeliveryModeValue } from '@/records/cart';

interface Loaded {
  data: DeliveryModeList;
  /** Compared by its id here, as its record in `config/` is out of reach. */
  baseSiteId: string;
  isSFLockerEnable?: boolean;
}

/** The locker zone is offered as a delivery mode of its own within Hong Kong. */
const asLockerMode = (value: ZoneDeliveryModeValue): ZoneDeliveryModeValue => ({
  ...value,
  deliveryMode: {
    ...value.deliveryMode,
    name: value.zoneDeliveryModeValueName,
    type: 'SF_LOCKER',
    code: 'SFLOCKER',
  },
  zone: { ...value.zone, code: 'hk' },
});

/** One value for each mode of the cart, in the cart's order. */
function valuesOfCart(values: ZoneDeliveryModeValue[], cartModes: DeliveryMode[]): ZoneDeliveryModeValue[] {
  const codes = new Set(cartModes.map((mode) => mode.code));
  return [...codes].flatMap((code) => values.find((value) => value.deliveryMode?.code === code) ?? []);
}

/** The delivery modes of a cart after the rules of its market. */
export function modesOfMarket({ data, baseSiteId, isSFLockerEnable }: Loaded, cartModes: DeliveryMode[] = []) {
  const values = data?.zoneDeliveryModeValues ?? [];
  const isLocker = (value: ZoneDeliveryModeValue) => value.zone?.code === 'sf';

  if (baseSiteId === 'tvyhk' && isSFLockerEnable) {
    const first = values.findIndex(isLocker);
    const offered = values.map((value, index) => (index === first ? asLockerMode(value) : value));
    return { ...data, zoneDeliveryModeValues: offered };
  }
  if (baseSiteId === 'tvyhk') {
    return { ...data, zoneDeliveryModeValues: values.filter((value) => !isLocker(value)) };
  }
  if (baseSiteId === 'tvyid' && cartModes.length > 0) {
    return { ...data, zoneDeliveryModeValues: valuesOfCart(values, cartModes) };
  }
  return data;
}
