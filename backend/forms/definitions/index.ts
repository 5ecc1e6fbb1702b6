import type { Form } from '../define';
import { addressForms } from './addresses';
import { afterSalesForms } from './after-sales';
import { cardMemberForms } from './card-members';
import { contactUsForm } from './contact-us';
import { loyaltyLoginForms } from './loyalty-login';
import { loyaltyRegistrationForms } from './loyalty-registration';
import { loyaltyResultForms } from './loyalty-results';
import { memberInfoForm } from './member-info';
import { orderCancelForm } from './order-cancel';
import { passwordRecoveryForms } from './password-recovery';
import { profileForms } from './profile';
import { registrationForms } from './registration';
import { sampleForms } from './samples';

/** Every form that the stand-in serves. */
export const forms: Form[] = [
  ...addressForms,
  ...afterSalesForms,
  ...cardMemberForms,
  ...loyaltyLoginForms,
  ...loyaltyRegistrationForms,
  ...loyaltyResultForms,
  ...passwordRecoveryForms,
  ...profileForms,
  ...registrationForms,
  contactUsForm,
  memberInfoForm,
  orderCancelForm,
  ...sampleForms,
];
