import { EPrepayCardActions } from '@/store/e-prepay-card/actions';
import { defineCalls } from '../engine/define-calls';

export const EPrepaySaga = defineCalls(EPrepayCardActions, {});
