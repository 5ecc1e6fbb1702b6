import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { FaEventLog } from '@/analytics/fa-event-log';
import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import type { FlashSaleTileData, ProductProps } from '../types';

interface ReminderKey {
  refValue: string;
  /** When the sale starts, in milliseconds. */
  otherRefValue: string;
}

/** The calendar in which reminders stand. */
export interface ReminderCalendar {
  CmsCalendarConfig: { FLASH_SALE_PRODUCT_REMINDME_TITLE: string; FLASH_SALE_PRODUCT_REMINDME_MESSAGE: string };
  isRemindedMe(key: ReminderKey, serverTime?: string): Promise<boolean>;
  saveEvent(event: {
    title: string;
    details: { startDate: string; endDate: string; description: string; notes: string; url: string };
    complete?: () => void;
  }): unknown;
  deleteEvent(key: ReminderKey & { complete?: () => void }, serverTime?: string): unknown;
}

let calendar: ReminderCalendar | undefined;

/** The feature of flash sales shows tiles itself, so it hands its calendar over instead of being imported here. */
export function connectReminders(reminderCalendar: ReminderCalendar): void {
  calendar = reminderCalendar;
}

const keyOf = (product: ProductWsDTO | undefined, sale: FlashSaleTileData | undefined): ReminderKey => ({
  refValue: product?.code ?? '',
  otherRefValue: String(DateUtils.convertISO8601ToTimestamp(sale?.promotion?.startDate)),
});

function save(tile: ProductProps, complete: () => void): void {
  if (!calendar) return;
  const product = tile.productData as ProductWsDTO | undefined;
  const { refValue, otherRefValue } = keyOf(product, tile.flashSaleData);
  const { startDate, endDate } = tile.flashSaleData?.promotion ?? {};
  const { FLASH_SALE_PRODUCT_REMINDME_TITLE, FLASH_SALE_PRODUCT_REMINDME_MESSAGE } = calendar.CmsCalendarConfig;
  const written = (code: string) =>
    MessageCatalogue.getMessage(code)
      .replace('{R1}', () => ProductUtils.getPDPBrandName(product))
      .replace('{R2}', () => ProductUtils.getPDPProductName(product));
  const isoText = (date?: string) => new Date(DateUtils.convertDateToYYYYMMDDTHHMMSSZ(date)).toISOString();
  const notes = written(FLASH_SALE_PRODUCT_REMINDME_MESSAGE);
  const url = BuConfigFlags.getMShareDomain(BuConfigFlags.mShareFlashSalePD, refValue, otherRefValue);
  calendar.saveEvent({
    title: written(FLASH_SALE_PRODUCT_REMINDME_TITLE),
    details: { startDate: isoText(startDate), endDate: isoText(endDate), description: `${notes} \n${url}`, notes, url },
    complete: () => {
      if (product) FaEventLog.sendFlashSaleRemindItemEventLog(product);
      complete();
    },
  });
}

/** The reminder of a sale to come: what the calendar last answered for this product and this sale, and its switch. */
export function useReminder(tile: ProductProps): { isReminded: boolean; toggle: () => void } | undefined {
  const { productData, flashSaleData } = tile;
  const key = keyOf(productData as ProductWsDTO | undefined, flashSaleData);
  const name = `${key.refValue} ${key.otherRefValue}`;
  const navigation = useContext(NavigationContext);
  const [reminded, setReminded] = useState<string>();
  const isWaiting = calendar !== undefined && flashSaleData !== undefined && flashSaleData.layoutType !== 'OPENING';
  const check = async () => {
    const isReminded = await calendar?.isRemindedMe(key, flashSaleData?.serverTime);
    setReminded((before) => (isReminded ? name : before === name ? undefined : before));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: asked again for another product or state of the sale
  useEffect(() => {
    if (!isWaiting) return;
    check();
    // The product's page sets reminders too, and the calendar's own app deletes them.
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
    if (isReminded) calendar?.deleteEvent({ ...key, complete: check }, flashSaleData.serverTime);
    else save(tile, check);
  };
  return { isReminded, toggle };
}
