import { productReminder, reminderKey } from '@/flows/product-reminder';
import { useReminderSwitch } from '@/flows/use-reminder-switch';
import type { ProductWsDTO } from '@/records/product';

/** The switch that reminds of this product's flash sale. */
export function useSaleReminder(product: ProductWsDTO) {
  const key = reminderKey(product.baseProduct, product.flashSalePrice);
  return useReminderSwitch(key, () => productReminder(product, key, product.flashSalePrice));
}
