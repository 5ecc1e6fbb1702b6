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

/** A past month, stored as its first day: "YYYY-MM-01". */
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
      onConfirmCallBack={(chosen) => {
        const month = chosen.join('-');
        // The record may hold another day of this month.
        if (!value.startsWith(month)) onChange(`${month}-01`);
      }}
      onClear={isRequired ? undefined : () => onChange('')}
    />
  );
}
