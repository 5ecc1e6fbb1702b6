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

/** Hong Kong has no postal codes, and nothing below its districts. Taiwan has no third level either, so it always types. */
export const areaFormOf = (market: string, isPostalCodeVisible: boolean): AreaForm => ({
  market,
  typesPostalCode: market !== 'tvyhk' && (isPostalCodeVisible || market === 'tvytw' || market === 'tvysg'),
});

export function pickerCount({ market, typesPostalCode }: AreaForm): number {
  if (market === 'tvysg') return 0;
  return typesPostalCode || market === 'tvyhk' ? 2 : 3;
}

/** The name of a level's option list: its field name and the id chosen above it. None where the market has no such level. */
export const listName = (field: string | undefined, parentId = ''): string | undefined =>
  field && field !== 'N/A' ? field + parentId : undefined;

/** What the shopper must still correct. */
export function areaProblem({ market, typesPostalCode }: AreaForm, { levels, postalCode }: Area): string | undefined {
  const [first, second, third] = levels;
  if (market === 'tvyhk') return undefined;
  if (market === 'tvysg') return /^\d{6,}$/.test(postalCode) ? undefined : AreaMessages.wrongPostalCode;
  if (!typesPostalCode) return first && second && third ? undefined : AreaMessages.lacksLevel;
  if (!first || !second) return AreaMessages.lacksCity;
  if (!postalCode) return AreaMessages.lacksPostalCode;
  return market === 'tvytw' || /^\d{1,5}$/.test(postalCode) ? undefined : AreaMessages.wrongPostalCode;
}

export function lookupByLevels(market: string, { levels, postalCode }: Area): StoreLookup {
  const [addresslevel1 = '', addresslevel2 = '', addresslevel3 = ''] = levels.map((option) => option?.id);
  if (market === 'tvyhk') return { addresslevel1, addresslevel2 };
  return { addresslevel1, addresslevel2, addresslevel3, ...(market === 'tvyid' && { postalCode }) };
}

/** Undefined in a market whose stores are not assigned to places. */
export function lookupByPlace(market: string, place: PlaceDetails): StoreLookup | undefined {
  if (market === 'tvyph' || market === 'tvyth') return { addresslevel1: place.storeMappingKey };
  if (market === 'tvyhk') return { addresslevel1: place.district };
  return ['tvymy', 'tvyid', 'tvytw', 'tvysg'].includes(market) ? { postalCode: place.postalCode } : undefined;
}

/** The area in a short form for the home, and in lines for the checkout. */
export function displayAddress({ market, typesPostalCode }: AreaForm, { levels, postalCode }: Area) {
  const [first, second, third] = levels.map((option) => option?.label);
  if (market === 'tvyhk' && second) return { homePageAddress: second, fullAddress: first };
  const joined = (parts: (string | undefined)[], by: string) => parts.filter(Boolean).join(by) || undefined;
  if (third && !typesPostalCode) return { homePageAddress: third, fullAddress: joined([first, second, third], '\n') };
  return {
    homePageAddress: market === 'tvytw' ? postalCode || undefined : joined([first, second], ', '),
    fullAddress: joined([first, second], '\n'),
  };
}
