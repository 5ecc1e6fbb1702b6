import { OtpTokenActions } from '@/store/otp-token/actions';
import { defineCalls } from '../engine/define-calls';

export const OtpTokenSaga = defineCalls(OtpTokenActions, {});
