import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import type { PriceRecord } from '@/records/product';

/** Most rules accept a cart or an order, or nothing. */
export type AnyCart = CartWsDTO | null | undefined;

/** A formatted amount; undefined when there is none. */
export const shownAmount = (price: PriceRecord | null | undefined): string | undefined =>
  price?.formattedValue ?? price?.value?.toString();

/** Callers compare with this text to find out whether something is free. */
export const freeLabel = (): string => I18n.translate('mybag_label_free');

export const lower = (text: unknown): string => String(text ?? '').toLowerCase();
