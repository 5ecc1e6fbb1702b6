import { createActions, triplet } from '../create-actions';
import type { FlashSaleSession } from './slice';

type Requests = {
  getFlashsales: [numberOfRecord: number, onSuccess?: (reply: { ovraFlashSales?: FlashSaleSession[] }) => void];
};

export const { ActionTypes, Actions: FlashSaleActions } = createActions({
  ...triplet('getFlashsales', ['numberOfRecord', 'onSuccess']),
}).typed<Requests>();
