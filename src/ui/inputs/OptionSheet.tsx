import { I18n } from '@/config/language/i18n';
import { ModalSheet } from '../overlays/ModalSheet';
import { OptionList, type OptionListProps } from './OptionList';

/** A longer list gets a search field. */
const SHORT_LIST = 10;

interface Props extends Omit<OptionListProps, 'name' | 'isSearchable'> {
  isOpen: boolean;
  title?: string;
  onClose(): void;
}

/** The sheet in which one option of a list is chosen. One press chooses and closes it. */
export function OptionSheet({ isOpen, title, options, chosenId, onChoose, onClose }: Props) {
  const name = title?.replace(/\s*\*$/, '') || I18n.translate('input_picker_title');
  const isSearchable = options.length > SHORT_LIST;
  return (
    // A searchable list keeps its height, so that the field stays in place while the list shrinks.
    <ModalSheet
      {...{ isOpen, onClose }}
      title={name}
      height={isSearchable ? '85%' : undefined}
      scrolls={false}
      isPadded={false}
    >
      <OptionList
        {...{ name, options, chosenId, isSearchable }}
        onChoose={(option) => {
          onClose();
          onChoose(option);
        }}
      />
    </ModalSheet>
  );
}
