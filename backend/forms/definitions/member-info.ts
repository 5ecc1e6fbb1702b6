import { ownerOfEmail, ownerOfMobile } from '../../accounts/credentials';
import { redeemCode, requireSentTo } from '../../accounts/one-time-codes';
import { changeProfile, profileOf } from '../../accounts/profile';
import type { Call } from '../../call';
import { signedIn } from '../../owner';
import { Refusal } from '../../refusal';
import { type Form, field, type Values } from '../define';
import { codeStep, inAddress, isNewNumber, mobileFields, namesOf } from '../fields';
import { required, rules } from '../rules';
import { cardPurchaseCode } from './delivery-addresses';

/** Nobody gets a second card. */
function refuseCardHolder(call: Call, { email, mobileNumber, mobileNumberCountryCode }: Values): undefined {
  const owners = [ownerOfEmail(call, email), ownerOfMobile(call, mobileNumber, mobileNumberCountryCode)];
  if (owners.some((owner) => owner?.number && owner !== signedIn(call))) {
    throw new Refusal('R7D1024', 'These details belong to a card holder');
  }
}

/** A new number needs the code that was sent to it. */
function requireProvedNumber(call: Call, values: Values): void {
  if (isNewNumber(call, values)) requireSentTo(redeemCode(call, call.body.otpVerify, cardPurchaseCode), values);
}

/** The details that an online account confirms when its order buys a member card. */
export const memberInfoForm: Form = {
  id: 'mobileUpdateMemberInfoForm',
  steps: [
    {
      id: 'details',
      fields: (call) => [
        ...[...namesOf(call), ...mobileFields(call), field('email', rules.email)].map(inAddress),
        field('dateOfBirth', [required()], { specialType: 'DATE', path: 'personalInformation.dateOfBirth' }),
      ],
      accept: refuseCardHolder,
    },
    { ...codeStep(cardPurchaseCode), isOptional: true },
  ],
  submit(call, values) {
    refuseCardHolder(call, values);
    requireProvedNumber(call, values);
    changeProfile(call, values);
    return profileOf(call);
  },
};
