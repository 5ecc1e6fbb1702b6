import type { CartWsDTO, ZoneDeliveryModeValue as Option } from '@/records/cart';
import { lower } from '@/rules/bag/amounts';

export interface ZoneOption {
  id: string;
  label: string;
}

/** The zones of the offered modes, each once, as they first appear. */
export function zoneOptions(offered: Option[], hasMacau: boolean): ZoneOption[] {
  const zones = new Map<string, ZoneOption>();
  for (const { zone: { code = '', name = '' } = {} } of offered) {
    if (!zones.has(code) && (hasMacau || lower(code) !== 'mo')) zones.set(code, { id: code, label: name });
  }
  return [...zones.values()];
}

/** The row of the cart's mode and zone, else the last one that may match. */
export function cartsRow(rows: Option[], cart: CartWsDTO, hasLockers: boolean): Option | undefined {
  const { code, type } = cart.deliveryMode ?? {};
  if (!code) return undefined;
  const hasMode = (row: Option) => row.deliveryMode?.code === code;
  const isInZone = (row: Option) => lower(type).includes('pickup') || row.zone?.code === cart.selectedZone?.code;
  const isLocker = (row: Option) =>
    hasLockers && cart.deliveryZone?.code === 'sf' && row.deliveryMode?.code === 'SFLOCKER';
  return (
    rows.find((row) => hasMode(row) && isInZone(row)) ?? rows.filter((row) => isLocker(row) || hasMode(row)).at(-1)
  );
}

/** The country that a mode delivers to. */
export const countryOf = (option: Option): string | undefined => option.supportedCrossBorderRegions?.[0]?.isocode;
