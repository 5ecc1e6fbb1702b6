import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { AppEvents } from '@/alerts/app-events';

/** App events that close an open picker. */
export const PickerInputEvent = { hide: 'hidePickerInput' };
/** A `SelectInput` closes together with the pickers. */
export const SelectInputEvent = PickerInputEvent;
export const DateInputEvent = { hide: 'hideDateInput' };

/** Whether a field's picker is open. */
export function usePicker(hideEvent: string) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    if (!isOpen) return;
    const id = AppEvents.addEventListener(hideEvent, () => setOpen(false));
    return () => AppEvents.removeEventListener(id);
  }, [isOpen, hideEvent]);

  const open = () => {
    Keyboard.dismiss();
    setOpen(true);
  };
  return { isOpen, open, close: () => setOpen(false) };
}
