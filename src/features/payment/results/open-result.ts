import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf, RouteName } from '@/navigation/routes';
import type { ResultRoute } from '../dispatch/types';

/** The pages on which a payment runs. None is of any use once it has ended. */
const paymentPages: RouteName[] = ['CheckoutPaymentGateway', 'CheckoutOVOPaymentGateway', 'CheckoutFormPost'];

/** Opens the result page in the place of a payment's page, and over any other: "try again" leads back to that one. */
export function openResultPage(params: ParamsOf<'CheckoutThankyou'>): void {
  const inFront = NavigationService.currentRouteName();
  if (inFront && paymentPages.includes(inFront)) NavigationService.replace('CheckoutThankyou', params);
  else NavigationService.navigate('CheckoutThankyou', params);
}

export function openPaid(checkoutOrderNumber: string, route: ResultRoute = {}): void {
  const { thankYouPageNavigate = 'CheckoutThankyou', thankYouPageNavigatePayload } = route;
  NavigationService.navigate(thankYouPageNavigate, { ...thankYouPageNavigatePayload, checkoutOrderNumber });
}

/** Never a caller's own result page: those of a top-up and an e-gift can only tell of success. */
export const openNotPaid = (orderNumber?: string): void => openResultPage({ orderNumber });
