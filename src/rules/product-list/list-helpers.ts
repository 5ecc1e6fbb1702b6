import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { getShipmentLabelByDeliveryBatch } from '../bag/cart-kinds';
import { getInsiderSmartRecommendationLanguage } from './insider-language';
import { getCallApiQuery, getNowSortName, getSelectedSort } from './search-query';

/** One cell in a grid of products. */
export type PlpCell<Product> =
  | { kind: 'productCell'; product: Product; index: number }
  /** Placed before the products, or among them. */
  | { kind: 'leadCell' | 'insertCell' }
  /** The placeholder of a product that is still loading. */
  | { kind: 'skeletonCell' };

/** Longer lists have the insert after their fifth product, shorter ones at their end, and one of four has none. */
const insertAfter = 5;

/** Shared by product lists and the lists of bags and orders. */
export const PlpUtils = {
  getCallApiQuery,
  getSelectedSort,

  /** Duplicates stay, so that the list is as long as the backend says. */
  combineNewApiData: <Product>(shown: Product[] | null | undefined, page: Product[] | null | undefined): Product[] => [
    ...(shown ?? []),
    ...(page ?? []),
  ],

  /** The cells of a list; without `products` those of a loading one. */
  getPLPDisplayList<Product>(
    products: Product[] | undefined,
    { hasLead = false, hasInsert = false } = {},
  ): PlpCell<Product>[] {
    if (!products) return Array.from({ length: 6 }, () => ({ kind: 'skeletonCell' }));
    const cells: PlpCell<Product>[] = products.map((product, index) => ({ kind: 'productCell', product, index }));
    if (hasInsert && products.length > 0 && products.length !== insertAfter - 1) {
      cells.splice(insertAfter, 0, { kind: 'insertCell' });
    }
    return hasLead ? [{ kind: 'leadCell' }, ...cells] : cells;
  },

  /** Which of several cross-border shipments contains something, and whether the customer pays its import tax. */
  getBatchDeliverMessage(shipment: number | null | undefined, batchType?: string): string | undefined {
    if (!shipment || shipment > 3) return undefined;
    const label = getShipmentLabelByDeliveryBatch({ value: shipment });
    const tax =
      batchType === 'NON_BC_SHIPMENT' ? ` (${MessageCatalogue.getMessage('mybag.batchDelivery.customerPayTax')})` : '';
    return label + tax;
  },

  /** The market has no wish-list button on the tiles. */
  getIsDisableHeartIcon: (): boolean => BuConfigFlags.isWishListHiddenInLists() === true,

  // Callers import these directly.
  getInsiderSmartRecommendationLanguage,

  // No screen uses these yet.
  getNowSortName,
};
