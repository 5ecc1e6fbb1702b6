import { BrandActions } from '@/store/brand/actions';
import { defineCalls } from './engine/define-calls';

export const BrandSaga = defineCalls(BrandActions, {});
