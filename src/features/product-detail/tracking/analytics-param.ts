import type { ProductWsDTO } from '@/records/product';
import { notSet } from '@/rules/product/identity';
import { ProductUtils } from '@/rules/product/product-utils';
import type { ProductPageParams } from '../routes';

interface Facts {
  product: ProductWsDTO;
  variant: ProductWsDTO;
  isSoldOut: boolean;
  quantity: number;
  /** Names of the categories, from the top. */
  taxonomy: string[];
  params: Pick<ProductPageParams, 'prevPageId' | 'prevPageTitle'>;
}

/** The product in the page's reports. A sold-out product has the value 0. */
export function getAnalyticsParam({ product, variant, isSoldOut, quantity, taxonomy, params }: Facts) {
  const price = typeof product.price === 'object' ? product.price : undefined;
  const productPrice = isSoldOut ? 0 : (price?.value ?? 0);
  return {
    productName: ProductUtils.getPDPProductName(product),
    productId: ProductUtils.getPDPCode(product),
    productValue: quantity * productPrice,
    productPrice,
    currency: price?.currencyIso ?? '',
    isGwp: product.isFreeGift ?? false,
    productOriginalPrice: ProductUtils.getPDPMarkDownPriceValue(product),
    discount: ProductUtils.getProductDiscount(product),
    item_brand: product.masterBrand?.name || notSet,
    item_variant: product.contentSizeUnit || notSet,
    item_category: taxonomy[0] ?? notSet,
    item_category2: taxonomy[1] ?? notSet,
    item_category3: taxonomy[2] ?? notSet,
    item_selling_price: product.ovraMarkDownPrice?.value ?? product.ovraPrice?.value ?? 0,
    item_list_id: params.prevPageId ?? '',
    item_list_name: params.prevPageTitle ?? '',
    inno_item_type: variant.innoItemType || notSet,
  };
}
