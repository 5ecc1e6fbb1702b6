import { MissionActions } from '@/store/mission/actions';
import { defineCalls } from './engine/define-calls';

export const MissionSaga = defineCalls(MissionActions, {});
