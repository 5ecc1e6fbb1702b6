import { useState } from 'react';
import type { ButtonFieldProps } from './ButtonField';
import { DateInput } from './DateInput';
import { getDateAry } from './date-choices';

const OLDEST_AGE = 110;
/** The initial month of a birth, near the years that most shoppers need. */
const USUAL_AGE = 30;

interface Props extends ButtonFieldProps {
  value: string;
  isOfBirth?: boolean;
  onChange(value: string): void;
}

/** Year and month of a past date, stored as the month's first day: "YYYY-MM-01". */
export function PastMonthInput({ value, isOfBirth, onChange, ...field }: Props) {
  const year = new Date().getFullYear();
  const [data] = useState(() => getDateAry({ startYear: year - OLDEST_AGE }));
  return (
    <DateInput
      {...field}
      data={data}
      selectedDate={value}
      openingDate={isOfBirth ? `${year - USUAL_AGE}-01-01` : undefined}
      onConfirmCallBack={(chosen) => {
        const month = chosen.join('-');
        // The record may hold another day of this month.
        if (!value.startsWith(month)) onChange(`${month}-01`);
      }}
    />
  );
}
