import type { FormStepReply } from '@/records/form';
import { redeemCode, requireSentTo } from '../../accounts/one-time-codes';
import { changeByForm, profileOf } from '../../accounts/profile';
import { refuseTaken } from '../../accounts/registration';
import type { Call } from '../../call';
import { signedIn } from '../../owner';
import { atField, checkFields } from '../check';
import { type Field, type Form, field, type Values } from '../define';
import {
  codeStep,
  inAddress,
  isNewNumber,
  mobileFields,
  namesOf,
  promotionFields,
  promotionsOf,
  sendMobileCode,
} from '../fields';
import { rules } from '../rules';

const action = 'UPDATE_PROFILE';

function detailFields(call: Call): Field[] {
  const { hasNoEmail, email } = signedIn(call);
  // A member may keep a number from abroad: the country's pattern only applies to a new one.
  const mobile = mobileFields(call).map((one) => ({
    ...one,
    constraints: one.constraints?.filter((rule) => rule !== rules.mobileOfCountry),
  }));
  const emailRules = rules.email.filter(({ type }) => type !== 'required' || (email && !hasNoEmail));
  return [
    ...[...namesOf(call), ...mobile, field('email', emailRules)].map(inAddress),
    field('dateOfBirth', [], { specialType: 'DATE', path: 'personalInformation.dateOfBirth' }),
    ...promotionFields,
  ];
}

const cardNumber = field('cardNumber', [], {
  label: ['Member card number', '會員卡號碼', 'หมายเลขบัตรสมาชิก', 'Nomor kartu member', 'Số thẻ thành viên'],
  readOnly: true,
  dtoFields: [],
  dtoFieldsForDataRead: ['loyaltyInformation.cardNumber'],
});

function checkDetails(call: Call, values: Values): void {
  const member = signedIn(call);
  atField('email', () => refuseTaken(call, { email: values.email }, member));
  if (!isNewNumber(call, values)) return;
  checkFields(call, mobileFields(call), values);
  const { mobileNumber: mobile, mobileNumberCountryCode: countryCode } = values;
  atField('mobileNumber', () => refuseTaken(call, { mobile, countryCode }, member));
}

/** Only a new number leads to the step with the code. */
function acceptDetails(call: Call, values: Values): FormStepReply {
  checkDetails(call, values);
  return isNewNumber(call, values) ? sendMobileCode(call, action, values) : { nextFormStepId: undefined };
}

function submit(call: Call, values: Values) {
  checkDetails(call, values);
  const { firstName, lastName, email, dateOfBirth, mobileNumber, mobileNumberCountryCode } = values;
  const mobile = isNewNumber(call, values) && { mobileNumber, mobileNumberCountryCode };
  if (mobile) requireSentTo(redeemCode(call, call.body.otpVerify, action), values);
  changeByForm(call, { firstName, lastName, dateOfBirth, email, ...mobile });
  signedIn(call).promotions = promotionsOf(values);
  return profileOf(call);
}

const profileForm = (id: string, leading: Field[]): Form => ({
  id,
  method: 'PUT',
  steps: [
    { id: 'details', fields: (call) => [...leading, ...detailFields(call)], accept: acceptDetails },
    { ...codeStep(action), isOptional: true },
  ],
  submit,
});

/** The profile form of every account, and the one with the card's number for card holders in some markets. */
export const profileForms = [
  profileForm('mobileProfileForm', []),
  profileForm('mobileMemberProfileForm', [cardNumber]),
];
