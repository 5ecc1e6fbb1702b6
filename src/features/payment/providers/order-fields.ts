import type { PlaceOrderResponse } from '@/records/order-payment';

/** The provider's form fields. Of two with one name the later counts. */
export const fieldsOf = (order: PlaceOrderResponse): Record<string, string> =>
  Object.fromEntries(
    (order.authInfoFieldsNameValue?.entry ?? []).flatMap(({ key, value }) =>
      key != null && value != null ? [[key, value]] : [],
    ),
  );

export function orderNumberOf(order: PlaceOrderResponse): string {
  const { trimmedCode, orderId } = fieldsOf(order);
  return order.code ?? trimmedCode ?? orderId ?? '';
}

export const modeCodeOf = (order: PlaceOrderResponse): string => order.paymentMode?.code ?? '';

/** How a gateway wants its fields. "httpMethod" is sent too. */
export const formOf = (fields: Record<string, string> = {}) => ({
  method: fields.httpMethod?.toUpperCase() ?? 'POST',
  body: Object.entries(fields)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&'),
});
