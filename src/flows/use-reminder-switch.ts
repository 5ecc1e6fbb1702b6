import { useCallback, useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { CmsCalendar, type Reminder, type ReminderKey } from './cms-calendar';

/** The switch of a sale's reminder: it changes at once, and is then synchronised with the calendar. */
export function useReminderSwitch(key: ReminderKey, reminder: () => Reminder) {
  const { refValue, otherRefValue } = key;
  const [isOn, setIsOn] = useState(false);
  const turns = useRef(0);
  const isInFront = useIsInFront();

  const check = useCallback(async () => {
    const asked = turns.current;
    const isReminded = await CmsCalendar.isRemindedMe({ refValue, otherRefValue });
    if (asked === turns.current) setIsOn(isReminded);
  }, [refValue, otherRefValue]);

  // Other screens set reminders too, and the calendar app deletes them.
  useEffect(() => {
    if (!isInFront) return;
    check();
    const subscription = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => subscription.remove();
  }, [check, isInFront]);

  function turn(wanted: boolean): void {
    turns.current += 1;
    setIsOn(wanted);
    if (wanted) CmsCalendar.saveEvent({ ...reminder(), complete: check, onFailure: check });
    else CmsCalendar.deleteEvent({ ...key, complete: check });
  }
  return { isOn, turn };
}
