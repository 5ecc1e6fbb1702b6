import { ask } from '@/store/ask';
import { PaymentActions } from '@/store/payment/actions';

/** A cart beside the bag, with only the member card. Resolves with its code. */
export const openCardCart = async (): Promise<string | undefined> =>
  (await ask((done, failed) => PaymentActions.postMemberCardForPurchase({}, done, failed))).code;
