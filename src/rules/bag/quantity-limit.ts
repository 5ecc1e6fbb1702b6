import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { serverNow } from '@/config/server-clock';

interface SaleWindow {
  startDate?: string;
  endDate?: string;
}

function isRunning({ startDate, endDate }: SaleWindow): boolean {
  const [start, end] = [startDate, endDate].map(DateUtils.convertISO8601ToTimestamp) as [number, number];
  return start <= serverNow() && !(end <= serverNow());
}

/** Why no more units of a line can be ordered: the limit of an order, the quota of a flash sale, or the stock. */
export function getMaximumQtyReachedToolTipsMessage(sale: SaleWindow, isOrderLimit = false): string {
  if (isOrderLimit) return I18n.translate('orderHistory_detail_label_max_quantity_reached');
  const isQuota = BuConfigFlags.isFlashSaleReminderEnabled() && isRunning(sale ?? {});
  return I18n.translate(
    isQuota ? 'flash_sales_pdp_label_max_quantity_reached' : 'orderHistory_detail_label_max_available_reached',
  );
}
