import { O2aiTracker } from '@/analytics/o2ai-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import { ProductUtils } from '@/rules/product/product-utils';
import type { ProductProps, TileProduct } from '../types';
import { WarningPopUp } from './warning-pop-up';

function pageCode(product: TileProduct | null | undefined, isHit?: boolean): string | undefined {
  if (isHit) return `BP_${ProductUtils.getProductVariantCode(product)}`;
  const { baseProduct, code } = product ?? {};
  return baseProduct ?? code;
}

function showPage(tile: ProductProps): void {
  if (tile.disablePDP || tile.showDisableAlertOnAddToCart) return;
  const { productData, sourceKeyword, prevPageId = '', prevPageTitle = '', productFeature } = tile;
  O2aiTracker.postO2aiProductClick(productData, sourceKeyword, O2aiTracker.getSearchDetail(tile));
  NavigationService.push('ProductDetailPage', {
    productCode: pageCode(productData, tile.isAlgolia),
    variantCode: ProductUtils.getProductVariantCode(productData),
    prevPageId,
    prevPageTitle,
    productFeature,
    recommendData: sourceKeyword,
  });
}

/** A tap on the tile. */
export function openProduct(tile: ProductProps): void {
  const { productData, onPressItem, isEditMode } = tile;
  if (productData) onPressItem?.(productData);
  if (isEditMode) return;
  const isAdultsOnly = productData?.ovraIsAdultOnly;
  if (isAdultsOnly) WarningPopUp.showWarningPopUp({ yesCallback: () => showPage(tile) });
  else showPage(tile);
}
