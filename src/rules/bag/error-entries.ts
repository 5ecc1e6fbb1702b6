import type { CartValidationResult, OrderEntryWsDTO } from '@/records/cart';

export type Entries = OrderEntryWsDTO[] | null | undefined;
type Validation = CartValidationResult | null | undefined;

/** Errors refer to lines by their number as a text. */
const numberOf = (entry: OrderEntryWsDTO) => String(entry.entryNumber ?? '');

export const checkIsErrorEntry = (entry: OrderEntryWsDTO, errorEntries?: Entries): boolean =>
  Boolean(errorEntries?.some((other) => numberOf(other) === numberOf(entry)));

const argumentsOf = (validation: Validation, codes: string[]) =>
  (validation?.errors ?? [])
    .filter(({ msgCode = '' }) => codes.includes(msgCode))
    .map(({ msgArgs }) => msgArgs?.entry ?? []);

/** The lines to which errors with these codes refer. */
const namedBy =
  (...codes: string[]) =>
  (entries: Entries, validation: Validation): OrderEntryWsDTO[] => {
    const numbers = argumentsOf(validation, codes)
      .flat()
      .filter(({ key, value }) => key === 'entryNumber' && value)
      .map(({ value }) => String(value));
    return (entries ?? []).filter((entry) => numbers.includes(numberOf(entry)));
  };

export const getOutOfStockProduct = namedBy('E110001');
export const getDeliveryNotSupportedProduct = namedBy(
  'E110009',
  'E110029',
  'E110030',
  'E110031',
  'E110032',
  'E110042',
  'E110043',
  'E110044',
);
/** @public */
export const getInvalidDeliveryRegion = namedBy('E110025', 'E110026');
/** @public */
export const getNotSupportCrossBorderProduct = namedBy('E110044');
/** @public */
export const getSDDProduct = namedBy('E110028');

/** The lines with too little stock, each with what is left: once for every error that refers to it. */
export function getInsufficientProduct(entries: Entries, validation: Validation): OrderEntryWsDTO[] {
  const shortages = argumentsOf(validation, ['E110023']).map(
    (pairs): Record<string, string | undefined> => Object.fromEntries(pairs.map(({ key = '', value }) => [key, value])),
  );
  return (entries ?? []).flatMap((entry) =>
    shortages
      .filter(({ entryNumber }) => entryNumber && String(entryNumber) === numberOf(entry))
      .map(({ availableAmount }) => ({ ...entry, availableAmount })),
  );
}

/** The lines that cannot be ordered as they are, whatever else the bag contains. A line may be listed twice. */
export const getUnavailableProduct = (entries: Entries, validation: Validation): OrderEntryWsDTO[] =>
  [getOutOfStockProduct, getInsufficientProduct, getDeliveryNotSupportedProduct].flatMap((find) =>
    find(entries, validation),
  );

/**
 * Errors about the whole cart apply to every line.
 * @public
 */
export const getAllProduct = (entries: Entries, validation: Validation): OrderEntryWsDTO[] =>
  validation?.errors?.length ? [...(entries ?? [])] : [];

export const getCurrentCartErrorCode = (validation: Validation): string => validation?.errors?.[0]?.msgCode ?? '';
