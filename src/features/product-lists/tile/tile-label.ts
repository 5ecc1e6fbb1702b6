import { I18n } from '@/config/language/i18n';
import { ProductUtils } from '@/rules/product/product-utils';
import type { TileProduct } from '../types';
import { preOrderNote } from './PreOrderSign';

/** The colour or size of a record for one variant; with a base product the choice is still open. */
export function shownVariant(product?: TileProduct | null): string {
  const { code } = product ?? {};
  const isVariant = code !== undefined && code === ProductUtils.getProductVariantCode(product);
  return isVariant ? ProductUtils.getVariantName(product) : '';
}

/** A screen reader's text for a tile: a phone's reads no other text of it. */
export function tileLabel(product: TileProduct, isOut: boolean): string {
  const name = `${ProductUtils.getPDPBrandName(product)} ${ProductUtils.getPDPProductName(product)}`.trim();
  const price = ProductUtils.getPDPCurrentPrice(product);
  const notes = [isOut && I18n.translate('pdp_label_oos'), preOrderNote(product)];
  return [name, shownVariant(product), price, ...notes].filter(Boolean).join(', ');
}
