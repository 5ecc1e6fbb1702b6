import type { Form } from '../define';
import { addressForms } from './addresses';
import { loyaltyLoginForms } from './loyalty-login';
import { memberInfoForm } from './member-info';
import { orderCancelForm } from './order-cancel';
import { passwordRecoveryForms } from './password-recovery';
import { registrationForms } from './registration';
import { sampleForms } from './samples';

/** Every form that the stand-in serves. */
export const forms: Form[] = [
  ...addressForms,
  ...loyaltyLoginForms,
  ...passwordRecoveryForms,
  ...registrationForms,
  memberInfoForm,
  orderCancelForm,
  ...sampleForms,
];
