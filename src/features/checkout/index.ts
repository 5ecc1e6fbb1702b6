import { lazyComponent } from '@/ui/states/lazy-component';

export { shownContact } from './choices/shown-contact';
export { type ContactError, useCheckoutEvent } from './page/events';
export type { CheckoutActions, CheckoutMarks, CheckoutPage, RowProps } from './page/types';

/** How an order is paid at a bank or in a convenience store. */
export const LaterPayment = lazyComponent(() =>
  import('./result/BillPayment').then((file) => ({ default: file.LaterPayment })),
);
