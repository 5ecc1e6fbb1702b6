import { openAccount, refuseTaken } from '../../accounts/registration';
import { openSession } from '../../accounts/sessions';
import { atField } from '../check';
import { type Form, field } from '../define';
import { mobileFields, nameFields, newPasswordFields, termsField } from '../fields';
import { rules } from '../rules';

const eshopper: Form = {
  id: 'mobileEshopperRegistrationForm',
  link: '/users/registration',
  steps: [
    {
      id: 'person',
      fields: (call) => [...nameFields, field('email', rules.email), ...mobileFields(call)],
      accept(call, { email, mobileNumber }) {
        atField('email', () => refuseTaken(call, { email }));
        atField('mobileNumber', () => refuseTaken(call, { mobile: mobileNumber }));
        return undefined;
      },
    },
    { id: 'password', fields: [...newPasswordFields, field('dateOfBirth', [], { specialType: 'DATE' }), termsField] },
  ],
  submit(call, { email = '', firstName = '', lastName = '', password, dateOfBirth, ...values }) {
    const mobile = { mobile: values.mobileNumber, countryCode: values.mobileNumberCountryCode };
    return openSession(call, openAccount(call, { email, password, firstName, lastName, dateOfBirth, ...mobile }));
  },
};

export const registrationForms = [eshopper];
