import { useState } from 'react';
import { PickerInput } from '@/ui/inputs/PickerInput';
import { chosenOption } from '../rules/options';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

export function SelectField(props: FieldWidgetProps) {
  const { field, value, onChange, reloadOptions, ref } = props;
  // While a cascading list is loading, the field still contains its old choice, whose id must not be shown.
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
