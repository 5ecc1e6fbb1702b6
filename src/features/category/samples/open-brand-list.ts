import { NavigationService } from '@/navigation/navigation-service';

export function openBrandList(): void {
  NavigationService.navigate('BrandProductListPage');
}
