import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { CmsCalendar, type ReminderKey } from '@/flows/cms-calendar';
import { productReminder, reminderKey } from '@/flows/product-reminder';
import type { ProductProps } from '../types';

function save({ productData, flashSaleData }: ProductProps, key: ReminderKey, check: () => void): void {
  const product = productData ?? undefined;
  CmsCalendar.saveEvent({
    ...productReminder(product, key, flashSaleData?.promotion),
    complete: () => {
      if (product) FaEventLog.sendFlashSaleRemindItemEventLog(product);
      check();
    },
    onFailure: check,
  });
}

/** The reminder of a future sale: the calendar's last state for this product and this sale, and its switch. */
export function useReminder(tile: ProductProps): { isReminded: boolean; toggle: () => void } | undefined {
  const { productData, flashSaleData } = tile;
  const key = reminderKey(productData?.code, flashSaleData?.promotion);
  const name = `${key.refValue} ${key.otherRefValue}`;
  const navigation = useContext(NavigationContext);
  const [reminded, setReminded] = useState<string>();
  const isWaiting = flashSaleData !== undefined && flashSaleData.layoutType !== 'OPENING';
  const check = async () => {
    const isReminded = await CmsCalendar.isRemindedMe(key);
    setReminded((before) => (isReminded ? name : before === name ? undefined : before));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again for another product or state of the sale
  useEffect(() => {
    if (!isWaiting) return;
    check();
    // The product's page sets reminders too, and the calendar app deletes them.
    const stopListening = navigation?.addListener('focus', check);
    const appState = AppState.addEventListener('change', (state) => state === 'active' && check());
    return () => {
      stopListening?.();
      appState.remove();
    };
  }, [name, flashSaleData?.layoutType]);
  if (!isWaiting) return undefined;
  const isReminded = reminded === name;
  const toggle = () => {
    if (isReminded) CmsCalendar.deleteEvent({ ...key, complete: check });
    else save(tile, key, check);
  };
  return { isReminded, toggle };
}
