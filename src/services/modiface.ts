import { ModifaceActions } from '@/store/modiface/actions';
import { defineCalls } from './engine/define-calls';

export const ModifaceSaga = defineCalls(ModifaceActions, {});
