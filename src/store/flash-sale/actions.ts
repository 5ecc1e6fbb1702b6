import { createActions, triplet } from '../create-actions';

export const { ActionTypes, Actions: FlashSaleActions } = createActions({
  ...triplet('getFlashsales', ['numberOfRecord', 'onSuccess']),
});
