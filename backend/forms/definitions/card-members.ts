import { requireStrong } from '../../accounts/credentials';
import { checkCode, redeemCode, requireSentTo } from '../../accounts/one-time-codes';
import { changeByForm, profileOf } from '../../accounts/profile';
import { refuseTaken } from '../../accounts/registration';
import { giveCard, requireStoreCard } from '../../accounts/store-cards';
import type { Call } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { atField } from '../check';
import { type Field, type Form, field, type Step, type Values } from '../define';
import {
  codeStep,
  emailField,
  isNewNumber,
  mobileFields,
  namesOf,
  newPasswordFields,
  promotionFields,
  promotionsOf,
  sendMobileCode,
  termsField,
} from '../fields';
import { storeCardStep } from './registration';

// Forms for somebody who is signed in: linking a card, a card holder's first sign-in, confirming the mobile number.

const linking = 'LINK_CARD';
const firstSignIn = 'REGISTRATION';
const updatingMobile = 'LOGIN_UPDATE_MOBILE';

const readFrom = (path: string, one: Field): Field => ({ ...one, dtoFieldsForDataRead: [path] });
const ownEmail = (call: Call): Field => readFrom('defaultAddress.email', emailField(call));
const birthField = readFrom('personalInformation.dateOfBirth', field('dateOfBirth', [], { specialType: 'DATE' }));

function refuseTakenByOthers(call: Call, values: Values): undefined {
  const { email, mobileNumber: mobile, mobileNumberCountryCode: countryCode } = values;
  atField('email', () => refuseTaken(call, { email }, signedIn(call)));
  atField('mobileNumber', () => refuseTaken(call, { mobile, countryCode }, signedIn(call)));
}

/** Copies a form's details into the profile, if its code was sent to its number. Only then is the code used up. */
function changeWithCode(call: Call, values: Values, action: string): void {
  refuseTakenByOthers(call, values);
  atField('passphrase', () => requireSentTo(checkCode(call, call.body.otpVerify, action), values));
  changeByForm(call, values);
  redeemCode(call, call.body.otpVerify, action);
}

const mobileStep = (action: string): Step => ({
  id: 'mobile',
  fields: mobileFields,
  accept(call, values) {
    refuseTakenByOthers(call, values);
    return sendMobileCode(call, action, values);
  },
});

/** Only a new mobile number must be verified. */
const linkCard: Form = {
  id: 'mobileLinkMemberCardForm',
  steps: [
    storeCardStep,
    {
      id: 'details',
      fields: (call) => [...namesOf(call), ...mobileFields(call), ownEmail(call), birthField, termsField],
      accept(call, values) {
        refuseTakenByOthers(call, values);
        return isNewNumber(call, values) ? sendMobileCode(call, linking, values) : undefined;
      },
    },
    { ...codeStep(linking), isOptional: true },
  ],
  submit(call, values) {
    const member = signedIn(call);
    if (member.number) throw new Refusal('E130043', 'The account has a card already');
    const card = requireStoreCard(call, values);
    if (isNewNumber(call, values)) changeWithCode(call, values, linking);
    else changeByForm(call, values);
    giveCard(member, card);
    return profileOf(call);
  },
};

const completeAccount: Form = {
  id: 'firstSignInForm_m',
  // Hong Kong's loyalty programme has its own form under this id.
  isFor: ({ market }) => market.id !== 'tvyhk',
  steps: [
    mobileStep(firstSignIn),
    codeStep(firstSignIn),
    {
      id: 'details',
      fields: (call) => [
        ...namesOf(call),
        ownEmail(call),
        ...newPasswordFields,
        birthField,
        ...promotionFields,
        termsField,
      ],
      accept: refuseTakenByOthers,
    },
  ],
  submit(call, values) {
    const member = signedIn(call);
    if (member.loginResultType !== 'FIRST_SIGNIN') throw new Refusal('E404', 'Not a temporary customer');
    const { password } = values;
    atField('password', () => requireStrong(password));
    changeWithCode(call, values, firstSignIn);
    Object.assign(member, { password, promotions: promotionsOf(values), loginResultType: undefined });
    return { uid: member.uid };
  },
};

const updateMobile: Form = {
  id: 'mobileUpdateMobileNumberForm',
  steps: [mobileStep(updatingMobile), codeStep(updatingMobile)],
  submit(call, values) {
    changeWithCode(call, values, updatingMobile);
    return profileOf(call);
  },
};

export const cardMemberForms = [linkCard, completeAccount, updateMobile];
