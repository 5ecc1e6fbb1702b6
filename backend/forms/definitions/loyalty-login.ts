import { ownerOfEmail, ownerOfMobile } from '../../accounts/credentials';
import { sendUpgradeLink } from '../../accounts/loyalty-tokens';
import { checkCode, redeemCode } from '../../accounts/one-time-codes';
import { replacePassword } from '../../accounts/password-reset';
import type { Call } from '../../call';
import { Refusal } from '../../refusal';
import type { Text } from '../../shop/languages';
import type { Member } from '../../state/members';
import { atField } from '../check';
import { type Form, field, hidden, type Step, type Values } from '../define';
import { mobileFields } from '../fields';
import { required, rules } from '../rules';
import { bySms, memberInfoFormId, memberWith, ownerOf, recoveryFields } from './password-recovery';

// Hong Kong's loyalty programme: its sign-in, its sheet for one-time codes, and its ways to a new password.

const userId: Text = [
  'Mobile number or email',
  '手機號碼或電郵地址',
  'เบอร์มือถือหรืออีเมล',
  'Nomor ponsel atau email',
  'Số di động hoặc email',
];

/** The app relies on the order of the first two fields. */
const loginForm: Form = {
  id: 'loginForm_m',
  steps: [
    {
      id: 'login',
      fields: (call) => [
        ...mobileFields(call).slice(0, 1),
        field('uid', [required()], { label: userId }),
        field('password', [required()], { specialType: 'PASSWORD' }),
      ],
    },
  ],
};

/**
 * It accepts a code for any purpose and leaves it valid: the form that requested the code uses it up. The app adds the
 * code's token and target, whatever their fields are called.
 */
const otpForm: Form = {
  id: 'otpPopupForm_m',
  steps: [
    {
      id: 'otp',
      fields: [
        field('passphrase', rules.code, { digitOnly: true }),
        hidden('codeToken', '', 'token'),
        hidden('codeTarget', '', 'target'),
      ],
      accept: (call) => void atField('passphrase', () => checkCode(call, call.body)),
    },
  ],
  submit(call) {
    checkCode(call, call.body);
    return {};
  },
};

interface Recovery {
  id: string;
  action: string;
  fields: Step['fields'];
  find(call: Call, values: Values): Member | undefined;
}

/**
 * The first step identifies the account, the last sets the new password; the code is typed into `otpForm` between them.
 */
const recoveryForm = ({ id, action, fields, find }: Recovery): Form => ({
  id,
  isFor: ({ market }) => market.id === 'tvyhk',
  steps: [
    {
      id: 'account',
      fields,
      // In the end only the code determines whose password it is.
      isOptional: true,
      accept(call, values) {
        const member = find(call, values);
        if (member?.loginResultType === 'QX1_FORCE_UPGRADE') {
          sendUpgradeLink(call, member);
          throw new Refusal('E2D1045', 'The account must be upgraded');
        }
        if (call.body.otpVerify) checkCode(call, call.body.otpVerify, action);
        return undefined;
      },
    },
    { id: 'password', fields: recoveryFields.password },
  ],
  submit(call, { password }) {
    const typed = call.body.otpVerify ?? call.body;
    // A refused password must not use up the code.
    replacePassword(call, ownerOf(call, checkCode(call, typed, action)), password);
    redeemCode(call, typed, action);
    return {};
  },
});

export const loyaltyLoginForms = [
  loginForm,
  otpForm,
  recoveryForm({
    id: 'forgetPwdByEmailForm_m',
    action: 'FORGOTTEN_PASSWORD_BY_EMAIL',
    fields: recoveryFields.email,
    find: (call, { email }) => ownerOfEmail(call, email),
  }),
  recoveryForm({
    id: 'forgetPwdBySMSForm_m',
    action: bySms,
    fields: recoveryFields.mobile,
    find: (call, { mobileNumber, mobileNumberCountryCode }) =>
      ownerOfMobile(call, mobileNumber, mobileNumberCountryCode),
  }),
  recoveryForm({ id: memberInfoFormId, action: bySms, fields: recoveryFields.memberInfo, find: memberWith }),
];
