import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { htmlToText } from '@/ui/html/html-blocks';
import { PastMonthInput } from '@/ui/inputs/PastMonthInput';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

export function DateField(props: FieldWidgetProps) {
  const { field, value, isRequired, onChange, ref } = props;
  const look = lookOf(props);
  return (
    <PastMonthInput
      {...look}
      {...{ ref, value, onChange }}
      // The server writes the note of a date as HTML.
      hint={htmlToText(look.hint ?? '')}
      isOfBirth={field.name === C.FORM_VIEW_NAME_DATE_OF_BIRTH}
      onClear={isRequired ? undefined : () => onChange('')}
    />
  );
}
