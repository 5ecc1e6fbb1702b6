import { useState } from 'react';
import { formatDate } from '@/config/language/format-date';
import { I18n } from '@/config/language/i18n';
import { ButtonField, type ButtonFieldProps } from './ButtonField';
import { type DateParts, datePartsOf, dateWheels, type MonthsByYear } from './date-choices';
import { DateInputEvent, usePicker } from './use-picker';
import { WheelPicker } from './WheelPicker';

interface Props extends ButtonFieldProps {
  /** From `getDateAry`. */
  data: MonthsByYear;
  /** "YYYY-MM" or "YYYY-MM-DD". */
  selectedDate?: string;
  /** The initial position of the wheels while no date is chosen; by default the last month. */
  openingDate?: string;
  /** Asks for the day too; without it only a month is chosen, with the day "01". */
  hasDays?: boolean;
  onConfirmCallBack(date: DateParts): void;
}

const asDate = ([year, month, day]: DateParts) => new Date(Number(year), Number(month) - 1, Number(day), 12);
const monthName = (month: string) => formatDate(asDate(['2000', month, '01']), 'MMMM');

/** A labelled field whose month or date is chosen on wheels. */
export function DateInput({ data, selectedDate, openingDate, hasDays, onConfirmCallBack, ...field }: Props) {
  const { isOpen, open, close } = usePicker(DateInputEvent.hide);
  const selected = datePartsOf(selectedDate);
  const [wanted, setWanted] = useState(selected);

  const wheels = () => {
    const { years, months, days, chosen } = dateWheels(data, wanted);
    const lists = hasDays ? [years, months, days] : [years, months];
    const texts = [years, months.map(monthName), days.map((day) => String(Number(day)))];
    return (
      <WheelPicker
        isOpen
        title={field.label || I18n.translate('input_picker_title')}
        confirmText={I18n.translate('date_picker_confirm_label')}
        cancelText={I18n.translate('date_picker_cancel_label')}
        names={['date_picker_year', 'date_picker_month', 'date_picker_day'].map((key) => I18n.translate(key))}
        columns={texts.slice(0, lists.length)}
        indexes={lists.map((list, column) => list.indexOf(chosen[column] ?? ''))}
        onSelect={(_, indexes) =>
          setWanted(chosen.map((old, column) => lists[column]?.[indexes[column] ?? 0] ?? old) as DateParts)
        }
        onConfirm={() => {
          close();
          onConfirmCallBack([chosen[0], chosen[1], hasDays ? chosen[2] : '01']);
        }}
        onCancel={close}
      />
    );
  };

  return (
    <>
      <ButtonField
        {...field}
        text={selected ? formatDate(asDate(selected), hasDays ? 'date' : 'monthYear') : ''}
        onPress={() => {
          setWanted(selected ?? datePartsOf(openingDate));
          if (data.length > 0) open();
        }}
      />
      {isOpen && wheels()}
    </>
  );
}
