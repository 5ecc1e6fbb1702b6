import type { FormStepReply } from '@/records/form';
import { checkCode, redeemCode, requireSentTo } from '../../accounts/one-time-codes';
import { openAccount, refuseTaken } from '../../accounts/registration';
import { giveCard, requireStoreCard, storeCardOf } from '../../accounts/store-cards';
import type { Call } from '../../call';
import { priceOfCard } from '../../calls/payment/member-card';
import type { StoreCard } from '../../shop/store-cards';
import type { Member } from '../../state/members';
import { atField, checkFields } from '../check';
import { type Field, type Form, field, fieldsOf, hidden, type Step, type Values } from '../define';
import {
  codeStep,
  emailField,
  mobileFields,
  namesOf,
  newPasswordFields,
  promotionFields,
  promotionsOf,
  sendMobileCode,
  termsField,
} from '../fields';
import { cardBenefits, cardForFree, cardForSale, cardPassword } from '../registration-texts';
import { pattern, required } from '../rules';

const action = 'REGISTRATION';
const inVietnam = ({ market }: Call) => market.id === 'tvyvn';

const mobileStep = (more: Field[] = []): Step => ({
  id: 'mobile',
  fields: (call) => [...mobileFields(call), ...more],
  accept(call, values) {
    const { mobileNumber: mobile, mobileNumberCountryCode: countryCode } = values;
    atField('mobileNumber', () => refuseTaken(call, { mobile, countryCode }));
    return sendMobileCode(call, action, values);
  },
});

const [cardNumberField, cardPasswordField] = [
  field('memberCardNum', [required()], { path: 'loyaltyInformation.memberNumber', digitOnly: true }),
  field('memberCardPassword', [required()], { path: 'loyaltyInformation.initialPassword', label: cardPassword }),
];

/** Checks a card from a store, and returns the store's data about its holder. */
export const storeCardStep: Step = {
  id: 'card',
  fields: [cardNumberField, cardPasswordField],
  accept(call, values) {
    const { firstName, lastName } = requireStoreCard(call, values).holder ?? {};
    return { register: { firstName, lastName } };
  },
};

const detailsStep = (id: string, more: (call: Call) => Field[] = () => []): Step => ({
  id,
  fields: (call) => [
    ...more(call),
    ...namesOf(call),
    emailField(call),
    ...newPasswordFields,
    field('dateOfBirth', [], { specialType: 'DATE' }),
    field('invitationCodes', [pattern('^[A-Za-z0-9]+$', 'E130042')], { path: 'invitationCodes#code,FRIEND,code' }),
    ...promotionFields,
    termsField,
  ],
  accept: (call, { email }) => void atField('email', () => refuseTaken(call, { email })),
});

/** The code is only used up when the account is created, so that errors can be corrected without a new one. */
function register(call: Call, values: Values, card?: StoreCard): Member {
  const { email, firstName = '', lastName = '', password, dateOfBirth } = values;
  atField('passphrase', () => requireSentTo(checkCode(call, values, action), values));
  const contact = { email, mobile: values.mobileNumber, countryCode: values.mobileNumberCountryCode };
  const member = openAccount(call, { ...contact, password, firstName, lastName, dateOfBirth });
  member.promotions = promotionsOf(values);
  redeemCode(call, values, action);
  if (card) giveCard(member, card);
  return member;
}

const receipt = ({ uid }: Member) => ({ uid });

const eshopper = (lastStep: string, isFor: Form['isFor']): Form => ({
  id: 'mobileEshopperRegistrationForm',
  isFor,
  link: '/users/registration',
  steps: [mobileStep(), codeStep(action), detailsStep(lastStep, () => [hidden('isocode', '', 'country.isocode')])],
  submit(call, values) {
    const member = register(call, values);
    // In Taiwan everybody with a Taiwanese number gets the card.
    if (call.market.id === 'tvytw' && values.mobileNumberCountryCode === '886') giveCard(member);
    return receipt(member);
  },
});

const registerCardHolder: Form['submit'] = (call, values) =>
  receipt(register(call, values, requireStoreCard(call, values)));

const memberCard: Form = {
  id: 'mobileMemberCardRegistrationForm',
  steps: [storeCardStep, mobileStep(), codeStep(action), detailsStep('details')],
  submit: registerCardHolder,
};

/** The code step of the combined flow: the verified number may belong to a card from a store. */
const sortingCodeStep = (withCard: string, withoutCard: string): Step => ({
  ...codeStep(action),
  accept(call, values): FormStepReply {
    const { target, countryCode } = atField('passphrase', () => checkCode(call, values, action));
    const card = storeCardOf(call, target, countryCode);
    if (!card) return { nextFormStepId: withoutCard };
    const loyaltyInformation = { memberNumber: card.number, initialPassword: card.password };
    return { nextFormStepId: withCard, register: { loyaltyInformation } };
  },
});

const activation: Form = {
  id: 'mobileExtendedActivateMemberCardForm',
  steps: [mobileStep(), sortingCodeStep('details', 'card'), storeCardStep, detailsStep('details')],
  submit: registerCardHolder,
};

/** Ends in one of two steps: for the holder of a card, or for a newcomer, who is offered one. */
function combined(id: string, isFree = false): Form {
  const holder = detailsStep('cardHolder', () => [
    { ...cardNumberField, readOnly: true },
    { ...cardPasswordField, type: 'HIDDEN' },
  ]);
  const newcomer = detailsStep('newcomer', (call) => [
    field('wantsCard', [], {
      type: isFree ? 'MEMBER_UPGRADE_OPTION' : 'PURCHASE_OPTION',
      label: isFree ? cardForFree : cardForSale(call.price(priceOfCard(call)).formattedValue),
      additionalInfo: cardBenefits,
      defaultValue: String(isFree),
    }),
  ]);
  const cardOption: Field = { name: 'haveMemberCard', type: 'HAVE_MEMBERCARD_OPTION', defaultValue: 'false' };
  return {
    id,
    steps: [
      mobileStep([cardOption]),
      sortingCodeStep(holder.id, newcomer.id),
      ...[holder, newcomer].map((step) => ({ ...step, isOptional: true })),
    ],
    submit(call, firstSteps) {
      const holdsCard = Boolean(call.body.loyaltyInformation);
      const values = { ...firstSteps, ...checkFields(call, fieldsOf(call, holdsCard ? holder : newcomer), call.body) };
      const member = register(call, values, holdsCard ? requireStoreCard(call, values) : undefined);
      if (isFree && values.wantsCard === 'true') giveCard(member);
      return receipt(member);
    },
  };
}

export const registrationForms = [
  eshopper('tvyvn_mobileRegistrationForm_step3', inVietnam),
  eshopper('details', (call) => !inVietnam(call)),
  memberCard,
  activation,
  combined('mobilePurchaseMemberCardForm'),
  combined('mobileExtendedRegistrationForm'),
  combined('mobileFreeMemberRegistrationForm', true),
];
