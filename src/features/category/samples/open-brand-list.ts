import { hasScreen } from '@/navigation/features';
import { NavigationService } from '@/navigation/navigation-service';

const page = 'BrandProductListPage';

/** Leads on once the shop has such a page; until then it does nothing. */
export function openBrandList(): void {
  if (hasScreen(page)) NavigationService.navigate(page);
}
