export { shownContact } from './choices/shown-contact';
export { type ContactError, useCheckoutEvent } from './page/events';
export type { CheckoutActions, CheckoutMarks, CheckoutPage, RowProps } from './page/types';
