export { CheckoutBillingAddress } from './billing/CheckoutBillingAddress';
export { StorePickUpPage } from './express/pickup/lazy-page';
export { CheckoutDeliveryMethod } from './method/CheckoutDeliveryMethod';
export { CheckoutDeliveryOptions } from './options/CheckoutDeliveryOptions';
export { CheckoutTimeslotmodule } from './time-slots/CheckoutTimeslotmodule';
