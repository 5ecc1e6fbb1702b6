import { temporaryCustomer } from '../../accounts/loyalty-tokens';
import { giveCard, requireStoreCard } from '../../accounts/store-cards';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import type { Member } from '../../state/members';
import { type Field, type Form, field, hidden, type Step, title, type Values } from '../define';
import { namesOf, termsField } from '../fields';
import { inHongKong } from '../loyalty-texts';
import { required } from '../rules';
import { storeCardStep } from './registration';

// The forms that Hong Kong's loyalty programme requires of a temporary customer, by the result of their sign-in.

/** Everybody's password at the programme, which differs from the shop's. */
const loyaltyPassword = 'Pointrove1';

interface ResultForm {
  id: string;
  loginResultType: string;
  earlierSteps?: Step[];
  fields(call: Call): Field[];
  complete(call: Call, member: Member, values: Values): void;
}

const resultForm = ({ id, loginResultType, earlierSteps = [], fields, complete }: ResultForm): Form => ({
  id,
  isFor: ({ market }) => market.id === 'tvyhk',
  steps: [...earlierSteps, { id: 'consent', fields: (call) => [...fields(call), termsField, hidden('loyaltyToken')] }],
  submit(call, values) {
    const member = temporaryCustomer(call, values.loyaltyToken, loginResultType);
    complete(call, member, values);
    member.loginResultType = undefined;
    return {};
  },
});

const emailLine = field('email', [], { type: 'DISPLAY_TEXT', path: 'defaultAddress.email' });

export const loyaltyResultForms = [
  resultForm({
    id: 'linkMemberCardForm_m',
    loginResultType: 'QX1_BIND_CARD',
    earlierSteps: [storeCardStep],
    fields: () => [title(inHongKong('Link the card to this account', '將會員卡連結至此帳戶')), emailLine],
    complete: (call, member, values) => giveCard(member, requireStoreCard(call, values)),
  }),
  resultForm({
    id: 'linkMemberCardwPwdForm_m',
    loginResultType: 'QX1_BIND_CARD_PWD_VERIFY',
    fields: () => [
      title(inHongKong('From now on you sign in with your Pointrove password', '今後請以 Pointrove 密碼登入')),
      emailLine,
      field('password', [required()], {
        specialType: 'PASSWORD',
        label: inHongKong('Pointrove password', 'Pointrove 密碼'),
      }),
    ],
    complete(_call, member, { password }) {
      if (password !== loyaltyPassword) throw new Refusal('E130082', 'Wrong password', 400, { subject: 'password' });
      member.password = password;
      giveCard(member);
    },
  }),
  resultForm({
    id: 'firstSignInForm_m',
    loginResultType: 'FIRST_SIGNIN',
    fields: (call) => [title(inHongKong('Tell us what to call you', '請告訴我們如何稱呼你')), ...namesOf(call)],
    complete: (_call, member, { firstName, lastName }) => void Object.assign(member, { firstName, lastName }),
  }),
  resultForm({
    id: 'qx2EshopperFlagNForm_m',
    loginResultType: 'QX2_ESHOPPER_FLAG_N',
    fields: () => [
      title(inHongKong('Use your Pointrove account in our online shop', '以 Pointrove 帳戶在網店購物')),
      emailLine,
    ],
    complete: (_call, member) => giveCard(member),
  }),
];
