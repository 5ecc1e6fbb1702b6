import { ProductInterestActions } from '@/store/product-interest/actions';
import { defineCalls } from './engine/define-calls';

export const ProductNotifyMeSaga = defineCalls(ProductInterestActions, {});
