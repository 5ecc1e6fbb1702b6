import type { CartWsDTO } from '@/records/cart';
import type { PayCode, PayCodeRequest, WalletCard } from '@/records/wallet';
import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';

type Requests = {
  postEPrepayCard: Callbacks<WalletCard>;
  postEPrepaidCardDeduction: [amount: number, ...Callbacks<CartWsDTO>];
  deleteEPrepaidCardDeduction: Callbacks<CartWsDTO>;
  /** Answers with the cart in which the recharge is paid. */
  postEPrepayCardToCart: Callbacks<CartWsDTO>;
  getEPrepayCardRechargeAmountOption: [cartId: string, ...Callbacks<(number | string)[]>];
  getEPrepayCardGenCode: [payload: PayCodeRequest, ...Callbacks<PayCode>];
};

export const { ActionTypes, Actions: EPrepayCardActions } = createActions({
  ...triplet('postEPrepayCard', ['onSuccess', 'onFailure']),
  ...triplet('postEPrepaidCardDeduction', ['amount', 'onSuccess', 'onFailure']),
  ...triplet('deleteEPrepaidCardDeduction', ['onSuccess', 'onFailure']),
  ...triplet('postEPrepaidCardDeductionReverse', ['baseSiteId', 'userId']),
  ...triplet('postEPrepayCardToCart', ['onSuccess', 'onFailure']),
  ...triplet('getEPrepayCardRechargeAmountOption', ['cartId', 'onSuccess', 'onFailure']),
  ...triplet('getEPrepayCardGenCode', ['payload', 'onSuccess', 'onFailure']),
}).typed<Requests>();
