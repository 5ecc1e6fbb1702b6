import { FlashSaleApis } from '@/network/endpoints/feature-records';
import { FlashSaleActions } from '@/store/flash-sale/actions';
import { defineCalls } from '../engine/define-calls';
import { callback, dispatch } from '../engine/steps';

export const FlashsaleSaga = defineCalls(FlashSaleActions, {
  getFlashsales: {
    mode: 'latest',
    record: FlashSaleApis.getFlashsalesApi,
    lists: ['ovraFlashSales'],
    data: ({ request }) => ({ numberOfRecord: request.numberOfRecord, fields: 'FULL' }),
    success: [callback('onSuccess', 'body'), dispatch(FlashSaleActions.getFlashsalesSuccess, 'body')],
    failure: [dispatch(FlashSaleActions.getFlashsalesFailure, 'networkError'), callback('onFailure', 'networkError')],
  },
});
