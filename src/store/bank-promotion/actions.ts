import type { BankOtpToken } from '@/records/bank-offers';
import { createActions, triplet } from '../create-actions';
import type { Answered, Failed } from '../request-types';

type BankPromotionRequests = {
  getBankPromotionLinkCard: [program: string, onSuccess?: Answered<{ data: { url?: string } }>, onFailure?: Failed];
  /** `data` is what the bank's page handed back. */
  postUpdatePointroveBindCardInfo: [
    data: Record<string, string>,
    onSuccess?: Answered<{ data: unknown }>,
    onFailure?: Failed,
  ];
  requestPointroveCardPromotionOtp: [program: string, onSuccess?: Answered<BankOtpToken>, onFailure?: Failed];
  verifyPointroveCardPromotionOtp: [
    data: { program: string; passphrase: string; token: string },
    onSuccess?: Answered<{ data: unknown }>,
    onFailure?: Failed,
  ];
};

export const { ActionTypes, Actions: BankPromotionActions } = createActions({
  ...triplet('getBankPromotionLinkCard', ['program', 'onSuccess', 'onFailure']),
  ...triplet('postUpdatePointroveBindCardInfo', ['data', 'onSuccess', 'onFailure']),
  ...triplet('requestPointroveCardPromotionOtp', ['program', 'onSuccess', 'onFailure']),
  ...triplet('verifyPointroveCardPromotionOtp', ['data', 'onSuccess', 'onFailure']),
}).typed<BankPromotionRequests>();
