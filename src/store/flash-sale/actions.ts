import { createActions, triplet } from '../create-actions';
import type { Callbacks } from '../request-types';
import type { FlashSaleSession } from './slice';

type Requests = {
  getFlashsales: [numberOfRecord: number, ...Callbacks<{ ovraFlashSales?: FlashSaleSession[] }, void>];
};

export const { ActionTypes, Actions: FlashSaleActions } = createActions({
  ...triplet('getFlashsales', ['numberOfRecord', 'onSuccess', 'onFailure']),
}).typed<Requests>();
