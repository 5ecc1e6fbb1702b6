import { marketFacts } from '@/config/market-facts';
import type { ProductWsDTO } from '@/records/product';
import { currentStore } from '@/store/current-store';
import { ProductUtils } from '../product/product-utils';

const isProduct = (productCode: string) => (product: ProductWsDTO) =>
  ProductUtils.getProductCode(product) === productCode;

export const WishlistHelper = {
  /** The name of the one wish list that the app uses, by market. */
  getWishListName: (market = currentStore.region()): string => marketFacts(market).wishListName ?? 'WishListMobileApp',

  // No screen uses these yet.
  /** The products of a wish list that comes as JSON. */
  getWistListProductArr(text: string): ProductWsDTO[] {
    try {
      const entries: { product?: ProductWsDTO }[] = JSON.parse(text)?.entries ?? [];
      return entries.flatMap(({ product }) => product ?? []);
    } catch {
      return [];
    }
  },
  isExistInWishList: (products?: ProductWsDTO[], productCode?: string): boolean =>
    Boolean(productCode && products?.some(isProduct(productCode))),
  // These two modify the list that they are given.
  addToWishList(products: ProductWsDTO[], product: ProductWsDTO): ProductWsDTO[] {
    products.push(product);
    return products;
  },
  removeToWishList(products: ProductWsDTO[], productCode?: string): ProductWsDTO[] {
    const at = productCode ? products.findLastIndex(isProduct(productCode)) : -1;
    if (at >= 0) products.splice(at, 1);
    return products;
  },
};
