import { useState } from 'react';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { chosenOption } from '../rules/options';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

export function SelectField(props: FieldWidgetProps) {
  const { field, value, onChange, reloadOptions, ref } = props;
  // While a cascading list is on its way the field still holds its old choice, whose id is not for reading.
  const chosen = chosenOption(field);
  const [known, setKnown] = useState(chosen);
  if (chosen && chosen !== known) setKnown(chosen);
  const shown = !chosen && known?.id === value ? known.label : value;
  return (
    <PickerInput
      {...lookOf(props)}
      ref={ref}
      value={shown}
      data={field.optionList}
      onOpen={reloadOptions}
      onChangeText={onChange}
    />
  );
}
