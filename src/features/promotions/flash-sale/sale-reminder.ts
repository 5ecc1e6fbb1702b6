import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import { CmsCalendar, type Reminder } from '@/flows/cms-calendar';
import type { FlashSaleSession } from '@/store/flash-sale/slice';
import { startOf } from './sale-tabs';

function wordsOf(sale: FlashSaleSession) {
  const { FLASH_SALE_OVERALL_REMINDME_TITLE, FLASH_SALE_OVERALL_REMINDME_MESSAGE } = CmsCalendar.CmsCalendarConfig;
  return {
    title: MessageCatalogue.getMessage(FLASH_SALE_OVERALL_REMINDME_TITLE) || '',
    message: MessageCatalogue.getMessage(FLASH_SALE_OVERALL_REMINDME_MESSAGE) || '',
    url: BuConfigFlags.getMShareDomain(BuConfigFlags.mShareFlashSale, startOf(sale)),
  };
}

export function shareTextOf(sale: FlashSaleSession): string {
  const { title, message, url } = wordsOf(sale);
  return `${title} ${message}\n${url}`.trim();
}

/** The calendar entry for a whole sale. */
export function saleReminder(sale: FlashSaleSession): Reminder {
  const { title, message, url } = wordsOf(sale);
  const inUtc = (date?: string) => new Date(DateUtils.convertISO8601ToTimestamp(date)).toJSON();
  return {
    title: title || I18n.translate('home_flash_sale_title'),
    details: {
      startDate: inUtc(sale.startDate),
      endDate: inUtc(sale.endDate),
      description: `${message} \n${url}`,
      url,
    },
  };
}
