import { DiscoverActions } from '@/store/discover/actions';
import { defineCalls } from './engine/define-calls';

export const DiscoverSaga = defineCalls(DiscoverActions, {});
