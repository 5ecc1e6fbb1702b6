export { LoyaltyFormPage } from './hong-kong/LoyaltyFormPage';
export { useSubmitAndSignIn } from './hong-kong/use-submit-and-sign-in';
export { loyaltyBodies, useVerification } from './hong-kong/use-verification';
export { showFailure } from './road/failures';
export { Outcome } from './road/Outcome';
export { WELCOME_PAGE } from './road/pages';
export { SignType } from './sign-type';
