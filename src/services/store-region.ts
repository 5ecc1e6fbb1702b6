import { StoreRegionActions } from '@/store/store-region/actions';
import { defineCalls } from './engine/define-calls';

export const StoreRegionSaga = defineCalls(StoreRegionActions, {});
