import { Vaz2uzActions } from '@/store/vaz2uz/actions';
import { defineCalls } from './engine/define-calls';

export const Vaz2uzSaga = defineCalls(Vaz2uzActions, {});
