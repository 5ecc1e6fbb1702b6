import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';

/** A cart beside the bag, with nothing but the member card. Answers with its code. */
export const openCardCart = async (): Promise<string | undefined> =>
  (await ask((done, failed) => PaymentActions.postMemberCardForPurchase({}, done, failed))).code;
