import type { EventParameters } from '@/platform/analytics-service';
import { sendEventLogToHaOrFa } from './event-dispatch';
import { joined } from './event-items';
import { FaEventName } from './fa-event-name';
import { FaTracker } from './fa-tracker';

interface Category {
  categoryCode?: string;
  name?: string;
}
type Categories = Category[] | null | undefined;

/** An event that lists all categories; an empty list sends none. */
const listEvent =
  (name: string, send: (name: string, parameters: EventParameters) => Promise<void>) =>
  async (categories: Categories): Promise<void> => {
    if (!categories?.length) return;
    await send(name, {
      category_id: joined(categories.map(({ categoryCode }) => categoryCode)),
      category_name: joined(categories.map((category) => category.name)),
    });
  };

const subCategories = listEvent(FaEventName.CATEGORYPAGE_VIEW_PRODUCT_ITEM_LIST, sendEventLogToHaOrFa);

/** Lists of categories and brands that a shopper sees. */
export const categoryEvents = {
  sendCategoryProductItemEventLog: (category: { subCategoryList?: Category[] } | null | undefined) =>
    subCategories(category?.subCategoryList),
  // These never go to Huawei's service.
  sendCategoryProductListFAEventLog: listEvent(FaEventName.CATEGORYPAGE_PRODUCTLISTING, FaTracker.logToFirebase),
  sendCategoryBrandListFAEventLog: listEvent(FaEventName.CATEGORYPAGE_BRAND, FaTracker.logToFirebase),

  // No screen uses these yet.
  sendCategoryProductListEventLog: listEvent(FaEventName.CATEGORYPAGE_PRODUCTLISTING, sendEventLogToHaOrFa),
  sendCategoryBrandListEventLog: listEvent(FaEventName.CATEGORYPAGE_BRAND, sendEventLogToHaOrFa),
};
