import { FlashSaleActions } from '@/store/flash-sale/actions';
import { defineCalls } from '../engine/define-calls';

export const FlashsaleSaga = defineCalls(FlashSaleActions, {});
