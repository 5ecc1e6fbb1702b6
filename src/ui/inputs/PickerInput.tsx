import { ButtonField, type ButtonFieldProps } from './ButtonField';
import { OptionSheet } from './OptionSheet';
import type { Option } from './option-search';
import { PickerInputEvent, usePicker } from './use-picker';

interface Props extends ButtonFieldProps {
  /** A plain text is its own id and label. */
  data?: (Option | string)[];
  /** The id or the label of the chosen option. An unknown one is shown as it is. */
  value?: string;
  onChangeText?(id: string): void;
  /** Called when the sheet opens: the moment to request a missing list again. */
  onOpen?(): void;
}

/** A labelled field whose value is chosen from a list. */
export function PickerInput({ data = [], value = '', onChangeText, onOpen, ...field }: Props) {
  const { isOpen, open, close } = usePicker(PickerInputEvent.hide);
  const options = data.map((one) => (typeof one === 'string' ? { id: one, label: one } : one));
  const chosen = options.find(({ id }) => id === value) ?? options.find(({ label }) => label === value);
  return (
    <>
      <ButtonField
        {...field}
        text={chosen?.label ?? value}
        onPress={() => {
          onOpen?.();
          open();
        }}
      />
      <OptionSheet
        {...{ isOpen, options }}
        title={field.label}
        chosenId={chosen?.id}
        onChoose={({ id }) => onChangeText?.(id)}
        onClose={close}
      />
    </>
  );
}
