import { RadioButtonGroupWithText } from '@/ui/inputs/RadioButtonGroupWithText';
import { ModalSheet } from '@/ui/overlays/ModalSheet';
import type { LatestCatalogEntry } from './catalogue-rules';

/** Only Taiwan has these catalogues. */
const TITLE = '選擇型錄';

interface Props {
  isOpen: boolean;
  sorterData: LatestCatalogEntry[];
  selectedIndex: number;
  onSortingConfirm: (index: number) => void;
  onStopSort: () => void;
}

/** The list of catalogues. It stays open after a choice, whose cover is visible behind it. */
export const SortingBottomSheet = ({ isOpen, sorterData, selectedIndex, onSortingConfirm, onStopSort }: Props) => (
  <ModalSheet isOpen={isOpen} title={TITLE} isPadded={false} onClose={onStopSort}>
    <RadioButtonGroupWithText
      typeValue="selectLatestCatalog"
      dataList={sorterData.map(({ title }) => ({ display: title }))}
      selectedIndex={selectedIndex}
      scrollEnabled={false}
      clickAction={(index) => onSortingConfirm(index)}
    />
  </ModalSheet>
);
