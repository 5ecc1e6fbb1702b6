import { useRef } from 'react';
import {
  ItemFilter,
  type PriceBounds,
  ProductListSortingSheet,
  type SortingSheetHandle,
} from '@/features/product-filters';
import { PlpUtils } from '@/rules/product-list/list-helpers';
import { reportFiltered } from '../list-events';
import type { PagedList } from '../paging/use-product-paging';
import { applyFilter, sortBy } from './refinement';

export type Panel = 'sort' | 'filter';

interface Props extends PagedList {
  panel: Panel;
  onClose: () => void;
}

/** The panels that the toolbar opens. */
export default function FilterAndSort({ panel, list, state, paging, onClose }: Props) {
  const sheet = useRef<SortingSheetHandle>(null);
  // The panel reports them one by one, the answer last.
  const chosen = useRef<{ currentPrice?: PriceBounds | null; isHomeDelivery: boolean }>({ isHomeDelivery: false });

  if (panel === 'sort') {
    return (
      <ProductListSortingSheet
        ref={sheet}
        sorterData={state.sortData}
        onSortingConfirm={(sorts) => {
          sortBy(paging, sorts);
          sheet.current?.hideSheet();
        }}
        onStopSort={onClose}
      />
    );
  }
  return (
    <ItemFilter
      apiData={state.apiData}
      firstTimeData={state.firstTimeData}
      isFiltered={state.isFiltered}
      currentPrice={state.currentPrice}
      isStoreHomeDStatus={state.isHomeDelivery}
      isDisableFilterCategory={list.isDisableFilterCategory}
      isFromSearch={list.isFromSearch}
      sort={PlpUtils.getSelectedSort(state.sortData)?.code}
      limitProductNumber={list.limitProductNumber}
      getCurrentPrice={(currentPrice) => {
        chosen.current.currentPrice = currentPrice;
      }}
      filterHomeDChange={(isHomeDelivery) => {
        chosen.current.isHomeDelivery = isHomeDelivery;
      }}
      onClickApply={(answer, isFiltered) => {
        if (answer) reportFiltered(list, answer);
        applyFilter(paging, answer, { ...chosen.current, isFiltered });
        onClose();
      }}
      onCancel={onClose}
    />
  );
}
