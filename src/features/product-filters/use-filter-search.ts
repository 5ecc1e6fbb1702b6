import { useEffect, useRef, useState } from 'react';
import type { ProductSearchResult } from '@/records/product';
import { dispatch } from '@/store/current-store';
import { productSearch } from '@/store/search/product-search';

interface Search {
  query: string;
  pageSize: number;
  otherQuery?: object;
  /** Products that can be redeemed for points, including those that lists leave out. */
  isForRewards?: boolean;
  onSuccess: (answer: ProductSearchResult) => void;
  onFailure?: () => void;
}

/**
 * The searches of an open filter panel, one for each choice. Only the latest choice's answer counts, and none once the
 * searches are dropped. The panel has its own loading state: leaving a typed price searches, and the app's overlay would
 * swallow the press on Apply that left it.
 */
export function useFilterSearch() {
  const latest = useRef(0);
  const [isSearching, setIsSearching] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);

  const drop = () => {
    latest.current += 1;
    setIsSearching(false);
    setHasFailed(false);
  };
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );

  const search = ({ query, pageSize, otherQuery, isForRewards, onSuccess, onFailure }: Search) => {
    drop();
    setIsSearching(true);
    const number = latest.current;
    const end = (then: () => void) => {
      if (number !== latest.current) return;
      setIsSearching(false);
      then();
    };
    const succeed = (answer: ProductSearchResult) => end(() => onSuccess(answer));
    const fail = () =>
      end(() => {
        setHasFailed(true);
        onFailure?.();
      });
    const request = { query, page: 0, pageSize, parameters: otherQuery, isForRewards };
    dispatch(productSearch({ ...request, onSuccess: succeed, onFailure: fail }));
  };
  return { search, drop, isSearching, hasFailed };
}
