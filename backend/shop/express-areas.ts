import type { MemberAddress } from '@/records/address';
import type { Call } from '../call';
import { nameOfLevel, placeLabel } from '../forms/place-lists';
import { isPlace } from './places';
import { type Store, storesOf } from './stores';

/** These stores take no express orders, so their districts are not served. */
const standardOnly = ['Yuen Long', 'Woodlands', 'Kota Kinabalu', 'Kathu', 'Cebu City', 'Davao City', 'Sukajadi'];

export const takesExpress = ({ market }: Call, { kind, district }: Store): boolean =>
  market.express && kind !== 'locker' && !standardOnly.includes(district);

/** The store for an express order: that of a district among `places` (ids or names), else that of the postal code. */
export function servingStore(call: Call, places: (string | undefined)[], postalCode?: string): Store | undefined {
  const names = places.filter(Boolean).map((place) => placeLabel(call, place));
  // In Singapore the first two digits are the sector.
  const sector = (code: string) => (call.market.id === 'tvysg' ? code.slice(0, 2) : code);
  const all = storesOf(call.market.id);
  const store =
    all.find(({ district }) => names.some((name) => isPlace(district, name))) ??
    all.find((one) => postalCode && sector(one.postalCode) === sector(postalCode));
  return store && takesExpress(call, store) ? store : undefined;
}

export function storeOfAddress(call: Call, address: MemberAddress | undefined): Store | undefined {
  const districtField = nameOfLevel(call.market.placeLevels[1] ?? '');
  const district = (address as Record<string, string> | undefined)?.[districtField];
  return servingStore(call, [district], address?.postalCode);
}
