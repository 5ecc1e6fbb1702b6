export { resendAgreement } from './agreement';
