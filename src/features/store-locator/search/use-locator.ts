import { useEffect, useMemo, useState } from 'react';
import { usePosition } from '@/flows/use-position';
import { isInStock } from '@/rules/product/stock';
import type { Region } from '@/ui/map/region';
import type { StoreLocatorParams } from '../routes';
import { NO_POSITION, sortStores } from '../stores/store-facts';
import { filterOf, type StoreSearch, searchOf } from './store-search';
import { useStorePages } from './use-store-pages';

const DEBOUNCE = 400;

/** The text of the search field, and the debounced keyword. */
function useKeyword() {
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setKeyword(text.trim()), text ? DEBOUNCE : 0);
    return () => clearTimeout(timer);
  }, [text]);
  return { text, setText, keyword };
}

/** The locator's search: the shopper's filters, and the stores found. */
export function useLocator(params: StoreLocatorParams, keepSearch: (search: StoreSearch) => void) {
  const search = searchOf(params);
  const { text, setText, keyword } = useKeyword();
  const { isSettled, position, locate } = usePosition();
  /** A part of the map that is searched instead of the shopper's surroundings. */
  const [area, setArea] = useState<Region>();

  const origin = area ?? (search.isNearby ? position : undefined);
  const isWaiting = search.isNearby && !isSettled;
  const pages = useStorePages(isWaiting ? undefined : filterOf(params, search, keyword, origin));
  const stores = useMemo(
    () => sortStores(pages.stores.filter(({ stockStatus }) => !search.isInStock || isInStock(stockStatus))),
    [pages.stores, search.isInStock],
  );
  const isNearby = Boolean(origin) && !area;

  function change(changes: StoreSearch): void {
    setArea(undefined);
    keepSearch({ ...search, ...changes });
  }

  async function searchNearby(): Promise<void> {
    if (await locate()) change({ isNearby: true });
  }

  function clear(): void {
    setText('');
    change({ region: undefined, district: undefined, services: undefined, isInStock: false });
  }

  return {
    ...pages,
    stores,
    area,
    setArea,
    searchNearby,
    clear,
    header: {
      text,
      onChangeText: setText,
      search,
      onChange: change,
      isNearby,
      onToggleNearby: () => (isNearby ? change({ isNearby: false }) : searchNearby()),
      hasStockFilter: Boolean(params.productCode),
    },
    facts: {
      userLat: position?.latitude ?? NO_POSITION,
      userLng: position?.longitude ?? NO_POSITION,
      shouldSearchNearby: isNearby,
      productCode: params.productCode,
    },
  };
}
