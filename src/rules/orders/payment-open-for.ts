/** No provider keeps the payment of an order open for longer. In milliseconds. */
export const paymentOpenFor = 60 * 60_000;
