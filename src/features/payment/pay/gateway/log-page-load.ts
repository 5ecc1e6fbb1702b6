import { FaEventLog } from '@/analytics/fa-event-log';
import { FaEventName } from '@/analytics/fa-event-name';
import type { PlaceOrderResponse } from '@/records/order-payment';
import { fieldsOf } from '@/rules/orders/order-response';
import { MemberSession } from '@/session/member-session';

/**
 * Every provider has its own names for tokens and card data, so only values that are known to be harmless are logged.
 */
export const withoutSecrets = (url: string): string =>
  url.replace(/([?&#])(?!(?:errorCode|orderCode|lang)=)([^=&#]*)=[^&#]*/g, '$1$2=***');

export function logPageLoad(order: PlaceOrderResponse, url: string, status: string | undefined): void {
  FaEventLog.sendFAEventLog(FaEventName.PAYMENT_WEBVIEW_URL, {
    url: withoutSecrets(url),
    orderId: fieldsOf(order).orderId ?? '',
    memberId: MemberSession.getMemberId(),
    status,
  });
}
