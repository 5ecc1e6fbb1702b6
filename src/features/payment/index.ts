export { isHaveLiveStreamProduct, recallPostNotifyFromPaymentTime } from './dispatch/pending-payment';
export type { PaymentFuncParameters } from './dispatch/types';
export type { PaymentChoice } from './payment-choice';
