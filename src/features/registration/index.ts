export { LoyaltyFormPage } from './hong-kong/LoyaltyFormPage';
export { useSubmitAndSignIn } from './hong-kong/use-submit-and-sign-in';
export { loyaltyBodies, useVerification } from './hong-kong/use-verification';
export { SignType } from './sign-type';
export { showRegistrationFailure } from './steps/failures';
export { Outcome } from './steps/Outcome';
export { WELCOME_PAGE } from './steps/pages';
