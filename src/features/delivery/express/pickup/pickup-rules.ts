import { marketFacts } from '@/config/market-facts';
import type { StoreRecord } from '@/records/store';

/** The filters of the store list. An empty text filters nothing. */
export interface PlaceFilter {
  /** Hong Kong or Macau, by its label. */
  territory: string;
  area: string;
  district: string;
}

export const noFilter: PlaceFilter = { territory: '', area: '', district: '' };

/** The areas to choose from. Hong Kong's backend lists Macau as one of them, but shoppers see it as a territory. */
export function areasOf(market: string, regions: Record<string, string[]>, territory: string, macau: string): string[] {
  const areas = Object.keys(regions);
  return marketFacts(market).deliversToMacau
    ? areas.filter((area) => (area === macau) === (territory === macau))
    : areas;
}

const minutesOf = ({ hour, minute = 0 }: { hour?: number; minute?: number } = {}) =>
  hour === undefined ? Number.NaN : hour * 60 + minute;

/** The hours from Monday to Sunday. A missing day counts as closed. */
export function isPharmacyOpen({ openingHours }: StoreRecord, now: Date): boolean {
  const today = openingHours?.pharmacyOpeningList?.[(now.getDay() + 6) % 7];
  const minutes = now.getHours() * 60 + now.getMinutes();
  return !today?.closed && minutesOf(today?.openingTime) <= minutes && minutes <= minutesOf(today?.closingTime);
}
