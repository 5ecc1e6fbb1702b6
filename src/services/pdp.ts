/*
 * Binds `PdpActions` to an empty table, so it defines no calls.
 */
import { PdpActions } from '@/store/pdp/actions';
import { defineCalls } from './engine/define-calls';

export const PdpSaga = defineCalls(PdpActions, {});
