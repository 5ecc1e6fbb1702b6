import { marketFacts } from '@/config/market-facts';
import type { PlaceDetails } from '@/records/address';
import type { FieldOption } from '@/records/app-config';

/** An area as far as the shopper has entered it. */
export interface Area {
  /** The chosen option of each of the three levels. */
  levels: (FieldOption | undefined)[];
  /** In Taiwan the street, which the post office turns into a code. */
  postalCode: string;
}

/** The market's way of asking for an area. */
export interface AreaForm {
  market: string;
  typesPostalCode: boolean;
}

export interface StoreLookup {
  addresslevel1?: string;
  addresslevel2?: string;
  addresslevel3?: string;
  postalCode?: string;
}

/** Codes of the message catalogue. */
export const AreaMessages = {
  nothingChosen: 'expressmode.select.atleast.address.express',
  notServed: 'expressmode.dropdown.no.store.support.express',
  lacksLevel: 'expressmode.select.province.city.region.message',
  lacksCity: 'expressmode.select.province.city.message',
  lacksPostalCode: 'expressmode.select.postalcode.message',
  wrongPostalCode: 'expressmode.incorrect.postalcode.message',
};

/** Markets without a third level of areas need a postal code instead, if they have any. */
export const areaFormOf = (market: string, isPostalCodeVisible: boolean): AreaForm => ({
  market,
  typesPostalCode:
    marketFacts(market).postalCodeOf !== 'nothing' && (isPostalCodeVisible || marketFacts(market).areaLevels < 3),
});

export function pickerCount({ market, typesPostalCode }: AreaForm): number {
  const { areaLevels } = marketFacts(market);
  return typesPostalCode ? Math.min(areaLevels, 2) : areaLevels;
}

/** The name of a level's option list: its field name and the id chosen above it. None where the market has no such level. */
export const listName = (field: string | undefined, parentId = ''): string | undefined =>
  field && field !== 'N/A' ? field + parentId : undefined;

/** What the shopper must still correct. */
export function areaProblem({ market, typesPostalCode }: AreaForm, { levels, postalCode }: Area): string | undefined {
  const [first, second, third] = levels;
  const { postalCodeOf } = marketFacts(market);
  if (postalCodeOf === 'nothing') return first && second ? undefined : AreaMessages.lacksCity;
  if (postalCodeOf === 'building') return /^\d{6,}$/.test(postalCode) ? undefined : AreaMessages.wrongPostalCode;
  if (!typesPostalCode) return first && second && third ? undefined : AreaMessages.lacksLevel;
  if (!first || !second) return AreaMessages.lacksCity;
  if (!postalCode) return AreaMessages.lacksPostalCode;
  return postalCodeOf === 'street' || /^\d{1,5}$/.test(postalCode) ? undefined : AreaMessages.wrongPostalCode;
}

export function lookupByLevels(market: string, { levels, postalCode }: Area): StoreLookup {
  const [addresslevel1 = '', addresslevel2 = '', addresslevel3 = ''] = levels.map((option) => option?.id);
  const { areaLevels, sendsAreaPostalCode } = marketFacts(market);
  if (areaLevels < 3) return { addresslevel1, addresslevel2 };
  return { addresslevel1, addresslevel2, addresslevel3, ...(sendsAreaPostalCode && { postalCode }) };
}

/** Undefined in a market whose stores are not assigned to places. */
export function lookupByPlace(market: string, place: PlaceDetails): StoreLookup | undefined {
  const key = marketFacts(market).placeFindsStoreBy;
  if (key === 'postalCode') return { postalCode: place.postalCode };
  return key && { addresslevel1: place[key] };
}

/** The area in a short form for the home, and in lines for the checkout. */
export function displayAddress({ market, typesPostalCode }: AreaForm, { levels, postalCode }: Area) {
  const [first, second, third] = levels.map((option) => option?.label);
  const { postalCodeOf } = marketFacts(market);
  if (postalCodeOf === 'nothing' && second) return { homePageAddress: second, fullAddress: first };
  const joined = (parts: (string | undefined)[], by: string) => parts.filter(Boolean).join(by) || undefined;
  if (third && !typesPostalCode) return { homePageAddress: third, fullAddress: joined([first, second, third], '\n') };
  return {
    homePageAddress: postalCodeOf === 'street' ? postalCode || undefined : joined([first, second], ', '),
    fullAddress: joined([first, second], '\n'),
  };
}
