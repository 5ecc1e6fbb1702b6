import { InterestSelectionActions } from '@/store/interest-selection/actions';
import { defineCalls } from '../engine/define-calls';

export const InterestSelectionSaga = defineCalls(InterestSelectionActions, {});
