import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf, RouteName } from '@/navigation/routes';
import { dispatch } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import type { ResultRoute } from '../dispatch/types';

/** The pages on which a payment runs. None is of any use once it has ended. */
const paymentPages: RouteName[] = ['CheckoutPaymentGateway', 'CheckoutOVOPaymentGateway', 'CheckoutFormPost'];

export function isOnPaymentPage(): boolean {
  const inFront = NavigationService.currentRouteName();
  return Boolean(inFront && paymentPages.includes(inFront));
}

/** Opens a result page in the place of a payment's page, and over any other: "try again" leads back to that one. */
export function openResultPage(params: ParamsOf<'CheckoutThankyou'>, route: ResultRoute = {}): void {
  const page = route.thankYouPageNavigate ?? 'CheckoutThankyou';
  const all = { ...route.thankYouPageNavigatePayload, ...params };
  if (params.checkoutOrderNumber) dispatch(PaymentActions.setUnsettledOrder(page));
  if (isOnPaymentPage()) NavigationService.replace(page, all);
  else NavigationService.navigate(page, all);
}

export function openPaid(checkoutOrderNumber: string, route: ResultRoute = {}): void {
  const { thankYouPageNavigate = 'CheckoutThankyou', thankYouPageNavigatePayload } = route;
  dispatch(PaymentActions.setUnsettledOrder(thankYouPageNavigate));
  NavigationService.navigate(thankYouPageNavigate, { ...thankYouPageNavigatePayload, checkoutOrderNumber });
}

/** Every result page takes a missing `checkoutOrderNumber` for a failure. */
export const openNotPaid = (orderNumber?: string, route?: ResultRoute): void => openResultPage({ orderNumber }, route);
