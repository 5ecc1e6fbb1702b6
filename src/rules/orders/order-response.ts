import type { PlaceOrderResponse } from '@/records/order-payment';

/** The provider's form fields. Of two with the same name the later one is used. */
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

/** The format in which a gateway expects its fields. "httpMethod" is sent too. */
export const formOf = (fields: Record<string, string> = {}) => ({
  method: fields.httpMethod?.toUpperCase() ?? 'POST',
  body: Object.entries(fields)
    .map((pair) => pair.map(encodeURIComponent).join('='))
    .join('&'),
});
