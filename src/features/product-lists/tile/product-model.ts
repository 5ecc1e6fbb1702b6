import { NullCheck } from '@/basics/null-check';
import { ProductUtils } from '@/rules/product/product-utils';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import type { TileProduct } from '../types';

const nothing = () => undefined;

/** What a tile shows of a product, as plain fields, for screens that keep lists of their own. */
export class ProductModel {
  index = 0;
  isTolvarOnly = true;
  isMemberOnly = true;
  isHeart = false;
  isNotify = false;
  isChecked = false;
  productCode = '';
  productName = '';
  /** The offer's title. */
  productTitle = '';
  productDiscountPrice = '';
  /** The struck-through price; empty when it equals the current one. */
  productOrganicPrice = '';
  productImageUri = '';
  averageRating: number | string = 0;
  isEditMode = false;
  isDisableAverageRating = false;
  isDisableHeartIcon = PlpUtils.getIsDisableHeartIcon();
  isDisableNotifyIcon = false;
  stock = 0;
  max = 0;
  lang = 'en';
  onPressHeart: () => void = nothing;
  onPressNotifyMe: () => void = nothing;
  onPressAddToCart: () => void = nothing;
  onPressItem: () => void = nothing;

  isHaveDiscountPrice(): boolean {
    return !NullCheck.isEmpty(this.productDiscountPrice);
  }

  getAverageRatingString(): string {
    return this.averageRating ? `(${Number(this.averageRating).toFixed(2)})` : '(0)';
  }

  initWithProductData(product: TileProduct | null | undefined, index: number): void {
    if (!product) return;
    this.index = index;
    this.productCode = ProductUtils.getProductCode(product);
    this.isTolvarOnly = ProductUtils.getIsOnlyAtTolvar(product);
    this.isMemberOnly = ProductUtils.getIsMemberOnly(product);
    this.productTitle = ProductUtils.getPromotionTitle(product);
    this.productName = ProductUtils.getPDPProductName(product);
    this.productDiscountPrice = String(ProductUtils.getPDPCurrentPrice(product) ?? '');
    this.productOrganicPrice = String(ProductUtils.getPDPMarkDownPrice(product) ?? '');
    this.averageRating = ProductUtils.getPDPRating(product);
    this.productImageUri = ProductUtils.getPDPProductCoverImage(product);
  }
}
