import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import type { PaymentResultPage } from '@/records/order-payment';
import { dispatch, storeState } from '@/store/current-store';
import { PaymentActions } from '@/store/payment/actions';
import { providerPages } from '../provider-pages';
import type { ResultRoute } from '../types';

export function isOnPaymentPage(): boolean {
  const inFront = NavigationService.currentRouteName();
  return Boolean(inFront && providerPages.includes(inFront));
}

/**
 * The app stops waiting for the payment of an order that its page is about to show as paid. A provider may write the
 * number in another way than the answer to the order: then it is the last one of that page.
 */
export function settle(code: string, page?: PaymentResultPage): void {
  const { recentOrders } = storeState().cart;
  const isKnown = recentOrders.some(({ orderNumber }) => orderNumber === code);
  const last = recentOrders.find((order) => order.page === page);
  dispatch(PaymentActions.settleOrder({ code: isKnown ? code : last?.orderNumber }));
}

/**
 * Replaces a payment's page with a result page, or opens it over any other page: "try again" then returns to that one.
 */
export function openResultPage(params: ParamsOf<'CheckoutThankyou'>, route: ResultRoute = {}): void {
  const page = route.thankYouPageNavigate ?? 'CheckoutThankyou';
  const all = { ...route.thankYouPageNavigatePayload, ...params };
  if (params.checkoutOrderNumber) settle(params.checkoutOrderNumber, page);
  if (isOnPaymentPage()) NavigationService.replace(page, all);
  else NavigationService.navigate(page, all);
}

export function openPaid(checkoutOrderNumber: string, route: ResultRoute = {}): void {
  const { thankYouPageNavigate = 'CheckoutThankyou', thankYouPageNavigatePayload } = route;
  settle(checkoutOrderNumber, thankYouPageNavigate);
  NavigationService.navigate(thankYouPageNavigate, { ...thankYouPageNavigatePayload, checkoutOrderNumber });
}

/** For an order of which nobody knows yet whether it is paid: its page asks again. */
export const openUnconfirmed = (unconfirmedOrderNumber: string, route?: ResultRoute): void =>
  openResultPage({ unconfirmedOrderNumber }, route);

export const openNotPaid = (orderNumber?: string, route?: ResultRoute): void =>
  openResultPage(orderNumber ? { orderNumber } : { hasFailed: true }, route);
