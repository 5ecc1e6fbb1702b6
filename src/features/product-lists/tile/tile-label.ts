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
  const before = String(ProductUtils.getPDPMarkDownPrice(product) ?? '');
  return [
    `${ProductUtils.getPDPBrandName(product)} ${ProductUtils.getPDPProductName(product)}`.trim(),
    shownVariant(product),
    ProductUtils.getPDPCurrentPrice(product),
    before && I18n.translate('productTile_price_before', { R1: before }),
    ProductUtils.getPromotionTitle(product),
    isOut && I18n.translate('pdp_label_oos'),
    preOrderNote(product),
  ]
    .filter(Boolean)
    .join(', ');
}
