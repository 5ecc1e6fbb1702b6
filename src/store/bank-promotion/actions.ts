import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: BankPromotionActions } = createActions({
  ...triplet('getBankPromotionLinkCard', ['program', 'onSuccess', 'onFailure']),
  ...triplet('postUpdatePointroveBindCardInfo', ['data', 'onSuccess', 'onFailure']),
  ...triplet('requestPointroveCardPromotionOtp', ['program', 'onSuccess', 'onFailure']),
  ...triplet('verifyPointroveCardPromotionOtp', ['data', 'onSuccess', 'onFailure']),
});
