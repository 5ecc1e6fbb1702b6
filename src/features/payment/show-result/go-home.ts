import { NavigationService } from '@/navigation/navigation-service';
import { AppConfigActions } from '@/store/app-config/actions';
import { dispatch } from '@/store/current-store';

export const openHome = (): void => NavigationService.navigate('Main', { screen: 'Home' });

/** The waiting room's pass was valid for one order: the shopper queues again. */
export function goHomeAfterOrder(): void {
  dispatch(AppConfigActions.passWaitingRoom('CheckoutThankyou go to homepage ', openHome, false, true));
}
