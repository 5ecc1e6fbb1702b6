import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import { NavigationService } from '@/navigation/navigation-service';
import type { CategoryRecord } from '@/records/catalogue';

/**
 * Opens the products of a main category's group, on the tab of one of its parts if one is given. A group without parts
 * is opened itself.
 */
export function openCategory(main: CategoryRecord, group: CategoryRecord, part?: CategoryRecord): void {
  const names = [main, group, ...(part ? [part] : [])].map(({ name }) => name ?? '');
  const searchCategory = names.join('/');
  FaEventLog.sendFAEventLog(FaEventName.BIG_DATA_ONLINE_SEARCH, {
    eventCategory: 'Interaction',
    eventAction: 'OnlineSearchEvent',
    eventLabel: '/search',
    searchCategory,
  });
  const position = part && group.subCategoryList ? group.subCategoryList.indexOf(part) : -1;
  NavigationService.navigate('CategoryDetailPage', {
    selectedSubCategory: group,
    subCategoryLv2: main.subCategoryList,
    ...(position >= 0 && { selectedSubCategoryLv3Position: position }),
    searchCategory,
    awooSearchCategory: names.join('||'),
  });
}
