import { useImperativeHandle, useState } from 'react';
import { I18n } from '@/config/language/i18n';
import type { SortOption } from '@/records/product';
import { RadioButtonGroupWithText } from '@/ui/inputs/RadioButtonGroupWithText';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import { TestIds } from '@/ui/test-ids';
import type { ProductListSortingSheetProps } from './types';

function withOneSelected(sorts: SortOption[]): SortOption[] {
  const [first] = sorts;
  // The parent's own record: its toolbar shows the current sort.
  if (first && !sorts.some(({ selected }) => selected === true)) first.selected = true;
  return sorts;
}

/** The sort orders of a list. A choice is reported at once; the sheet stays until its parent unmounts it. */
export function ProductListSortingSheet(props: ProductListSortingSheetProps) {
  const { ref, sorterData, onSortingConfirm, onStopSort } = props;
  const [isShown, setShown] = useState(true);
  const [rows] = useState(() => withOneSelected(sorterData ?? []).map((sort) => ({ ...sort, display: sort.name })));

  const hideSheet = () => {
    setShown(false);
    onStopSort?.();
  };
  useImperativeHandle(ref, () => ({ showSheet: () => setShown(true), hideSheet }));

  return (
    <ModalSheet
      isOpen={isShown}
      title={I18n.translate('plp_sort')}
      onClose={hideSheet}
      closeTestId={TestIds.plpBtnSortingClose}
      isPadded={false}
    >
      <RadioButtonGroupWithText
        typeValue="sorting"
        dataList={rows}
        scrollEnabled={false}
        clickAction={onSortingConfirm}
      />
    </ModalSheet>
  );
}
