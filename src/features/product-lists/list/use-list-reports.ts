import { useMemo, useState } from 'react';
import type { ProductSearchResult, ProductWsDTO } from '@/records/product';
import type { ProductListOrigin, TileProduct } from '../types';
import { productViews, reportProductOpened } from './list-events';
import { listName } from './list-name';
import type { ProductListProps } from './product-list-props';

/** What a grid of the shop's own products reports to vendors. `answer` is the search that found them. */
export function useListReports(list: ProductListProps, answer?: ProductSearchResult) {
  const { isFromSearch, isCategory, isFromHomePage, productFeature, sourceKeyword } = list;
  const { item_list_id: prevPageId, item_list_name: prevPageTitle } = listName(list);
  const origin = useMemo(
    (): ProductListOrigin => ({
      ...{ isFromSearch, isCategory, isFromHomePage, productFeature },
      ...{ sourceKeyword, prevPageId, prevPageTitle },
    }),
    [isFromSearch, isCategory, isFromHomePage, productFeature, sourceKeyword, prevPageId, prevPageTitle],
  );
  const [reportViews] = useState(productViews);
  return {
    origin,
    onPressItem: (product: TileProduct, index: number) => reportProductOpened(list, product, index + 1, answer),
    onProductsSeen: (products: TileProduct[]) => reportViews(products as ProductWsDTO[], sourceKeyword),
  };
}
