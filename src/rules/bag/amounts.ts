import { I18n } from '@/config/language/i18n';
import type { CartWsDTO } from '@/records/cart';
import type { PriceRecord } from '@/records/product';

/** Most rules take a cart or an order, or nothing. */
export type AnyCart = CartWsDTO | null | undefined;

/** An amount ready to show; nothing when there is none. */
export const shownAmount = (price: PriceRecord | null | undefined): string | undefined =>
  price?.formattedValue ?? price?.value?.toString();

/** Callers compare with this text to learn that something costs nothing. */
export const freeLabel = (): string => I18n.translate('mybag_label_free');

export const lower = (text: unknown): string => String(text ?? '').toLowerCase();
