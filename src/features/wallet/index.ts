export { CheckoutPaymentPasswordBottomSheet } from './password/CheckoutPaymentPasswordBottomSheet';
export { TransactionPasswordFlow } from './password/transaction-password-flow';
export type { Proof } from './password/types';
