import { useState } from 'react';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { ButtonField, type ButtonFieldProps } from './ButtonField';
import { type MonthsByYear, monthOf, monthWheels, type YearAndMonth } from './date-choices';
import { DateInputEvent, usePicker } from './use-picker';
import { WheelPicker } from './WheelPicker';

interface Props extends ButtonFieldProps {
  /** From `getDateAry`. */
  data: MonthsByYear;
  /** "YYYY-MM" or "YYYY-MM-DD". */
  selectedDate?: string;
  /** The initial position of the wheels while no month is chosen; by default the last one. */
  openingDate?: string;
  onConfirmCallBack(month: YearAndMonth): void;
}

const asDate = ([year, month]: YearAndMonth) => new Date(Number(year), Number(month) - 1, 1, 12);
const monthName = (month: string) => formatDate(asDate(['2000', month]), 'MMMM');

/** A labelled field whose year and month are chosen on wheels. */
export function DateInput({ data, selectedDate, openingDate, onConfirmCallBack, ...field }: Props) {
  const { isOpen, open, close } = usePicker(DateInputEvent.hide);
  const selected = monthOf(selectedDate);
  const [wanted, setWanted] = useState(selected);

  const wheels = () => {
    const { years, months, chosen } = monthWheels(data, wanted);
    return (
      <WheelPicker
        isOpen
        title={field.label || I18n.translate('input_picker_title')}
        confirmText={I18n.translate('date_picker_confirm_label')}
        cancelText={I18n.translate('date_picker_cancel_label')}
        names={[I18n.translate('date_picker_year'), I18n.translate('date_picker_month')]}
        columns={[years, months.map(monthName)]}
        indexes={[years.indexOf(chosen[0]), months.indexOf(chosen[1])]}
        onSelect={(_, [year = 0, month = 0]) => setWanted([years[year] ?? '', months[month] ?? ''])}
        onConfirm={() => {
          close();
          onConfirmCallBack(chosen);
        }}
        onCancel={close}
      />
    );
  };

  return (
    <>
      <ButtonField
        {...field}
        text={selected ? formatDate(asDate(selected), 'monthYear') : ''}
        onPress={() => {
          setWanted(selected ?? monthOf(openingDate));
          if (data.length > 0) open();
        }}
      />
      {isOpen && wheels()}
    </>
  );
}
