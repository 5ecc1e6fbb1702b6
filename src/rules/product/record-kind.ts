import { I18n } from '@/config/language/i18n';
import type { AlgoliaProductWsDTO, PriceRecord, ProductWsDTO } from '@/records/product';

/** Most rules accept either record, or nothing. */
export type AnyProduct = ProductWsDTO | AlgoliaProductWsDTO | null | undefined;

const ownFields = ['objectID', 'availability', 'ccWarehouse', 'formatted_oldPrice', 'image1', '__queryID'];

/** A result of the hosted search index: it has fields that no record of the commerce backend has. */
export function isAlgoliaProductWsDTO(record: unknown): record is AlgoliaProductWsDTO {
  return typeof record === 'object' && record !== null && ownFields.some((field) => field in record);
}

const suffixes: Record<string, string> = {
  'en-TH': '_en',
  'en-ID': '_en',
  'en-VN': '_en',
  'th-TH': '_th',
  'id-ID': '_id',
  'vi-VN': '_vi',
};

/** The name of a search result's field in the current language. */
export const toMultilingualField = (field: string): string => field + (suffixes[I18n.getStoreISOLang()] ?? '');

export function multilingual(hit: AlgoliaProductWsDTO, field: string): unknown {
  return (hit as Record<string, unknown>)[toMultilingualField(field)];
}

/** A field of another type counts as missing. */
export const asText = (value: unknown): string => (typeof value === 'string' ? value : '');

/** `price` is a record on most rows, and a display text or a number on a few. */
export const commercePrice = ({ price }: ProductWsDTO): PriceRecord | undefined =>
  price && typeof price === 'object' ? price : undefined;
