import { NavigationService } from '@/navigation/navigation-service';
import type { BeautyProfileParams } from '../routes';

export function leaveProfile({ fromDeeplink, isBackToHome, isBackToMyAccount }: BeautyProfileParams): void {
  if (fromDeeplink || isBackToHome) NavigationService.navigate('Home');
  else if (isBackToMyAccount) NavigationService.navigate('Account');
  else NavigationService.pop(1);
}
