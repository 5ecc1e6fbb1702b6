import { BiometricActions } from '@/store/biometric/actions';
import { defineCalls } from './engine/define-calls';

export const BiometricSaga = defineCalls(BiometricActions, {});
