import { useState } from 'react';
import { FormViewConstants as C } from '@/rules/forms/form-view-constants';
import { htmlToText } from '@/ui/html/html-blocks';
import { DateInput } from '@/ui/inputs/DateInput';
import { getDateAry } from '@/ui/inputs/date-choices';
import { lookOf } from './look';
import type { FieldWidgetProps } from './widget';

const OLDEST_AGE = 110;
/** The initial date of birth, near the years that most shoppers need. */
const USUAL_AGE = 30;

/** A past date, stored as "YYYY-MM-DD". */
export function DateField(props: FieldWidgetProps) {
  const { field, value, isRequired, onChange, ref } = props;
  const year = new Date().getFullYear();
  const [data] = useState(() => getDateAry({ startYear: year - OLDEST_AGE }));
  const look = lookOf(props);
  return (
    <DateInput
      {...look}
      {...{ ref, data }}
      // The server writes the note of a date as HTML.
      hint={htmlToText(look.hint ?? '')}
      selectedDate={value}
      openingDate={field.name === C.FORM_VIEW_NAME_DATE_OF_BIRTH ? `${year - USUAL_AGE}-01-01` : undefined}
      hasDays={!field.displayType?.includes(C.FORM_VIEW_DISPLAY_TYPE_MONTH)}
      onConfirmCallBack={(date) => onChange(date.join('-'))}
      onClear={isRequired ? undefined : () => onChange('')}
    />
  );
}
