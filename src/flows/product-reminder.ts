import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MessageCatalogue } from '@/config/language/message-catalogue';
import type { ProductWsDTO } from '@/records/product';
import { ProductUtils } from '@/rules/product/product-utils';
import { CmsCalendar, type Reminder, type ReminderKey } from './cms-calendar';

type Sale = { startDate?: string; endDate?: string } | undefined;

const moment = DateUtils.convertISO8601ToTimestamp;

export const reminderKey = (baseProduct: string | undefined, sale: Sale): ReminderKey => ({
  refValue: baseProduct ?? '',
  otherRefValue: String(moment(sale?.startDate)),
});

/** The calendar entry for one product of a flash sale. */
export function productReminder(product: ProductWsDTO | undefined, key: ReminderKey, sale: Sale): Reminder {
  const { FLASH_SALE_PRODUCT_REMINDME_TITLE: title, FLASH_SALE_PRODUCT_REMINDME_MESSAGE: message } =
    CmsCalendar.CmsCalendarConfig;
  const written = (code: string) =>
    (MessageCatalogue.getMessage(code) || '{R1} {R2}')
      .replace('{R1}', () => ProductUtils.getPDPBrandName(product))
      .replace('{R2}', () => ProductUtils.getPDPProductName(product));
  const url = BuConfigFlags.getMShareDomain(BuConfigFlags.mShareFlashSalePD, key.refValue, key.otherRefValue);
  return {
    title: written(title),
    details: {
      startDate: new Date(moment(sale?.startDate)).toJSON(),
      endDate: new Date(moment(sale?.endDate ?? sale?.startDate)).toJSON(),
      description: `${written(message)} \n${url}`,
      url,
    },
  };
}
