import { redeemCode } from '../../accounts/one-time-codes';
import { refuseTaken } from '../../accounts/registration';
import { atField } from '../check';
import { type Form, field, hidden, select, title } from '../define';
import {
  captchaField,
  codeStep,
  mobileFields,
  nameFields,
  newPasswordFields,
  placeFields,
  promotionFields,
  sendMobileCode,
  termsField,
} from '../fields';
import { maxLength, pattern, required, rules } from '../rules';
import { sampleVariantsForm, sampleWidgetsForm } from './sample-widgets';

// Forms for developers: test builds show them under DEBUGFORM/<id>. Each answers with the submitted values.

const action = 'SAMPLE';
const about = (subjects: string[]) => ({ dependsOnField: 'subject', dependsOnFieldValueIsIn: subjects });

/** Every constraint, a cascade, dependent fields, a group of switches, a captcha and a code step. */
const sample: Form = {
  id: 'sampleForm',
  method: 'PUT',
  steps: [
    {
      id: 'person',
      fields: [
        title(['About you', '你的資料', 'ข้อมูลของคุณ', 'Tentang Anda', 'Thông tin của bạn']),
        ...nameFields,
        field('email', rules.email, { showCleanButton: true }),
        ...newPasswordFields,
        field('invitationCodes', [maxLength(8)], { path: 'invitationCodes#code,FRIEND,code' }),
        hidden('source', 'APP'),
      ],
      accept: (call, { email }) => void atField('email', () => refuseTaken(call, { email })),
    },
    {
      id: 'place',
      fields: (call) => [
        ...placeFields(call),
        field('addressLine1', [required(), pattern('^\\P{Extended_Pictographic}*$', 'E150025')], {
          specialType: 'EMOJI_FILTER',
        }),
        select('subject', 'ENQUIRY_SUBJECT', { autoSelectFirstOption: true }),
        field('orderNumber', [], { specialType: 'REQUIRED_CHECK', ...about(['PAYMENT']) }),
        field('message', [required()], {
          dependsOnField: 'subject',
          dependsOnFieldValueIsNotIn: ['DELIVERY', 'PAYMENT'],
        }),
        ...promotionFields,
        captchaField,
        termsField,
      ],
    },
    {
      id: 'mobile',
      fields: mobileFields,
      accept: (call, values) => sendMobileCode(call, action, values),
    },
    codeStep(action),
  ],
  submit(call, values) {
    redeemCode(call, values, action);
    return { received: call.body };
  },
};

/** Thirty text fields, to check the typing performance. */
const long: Form = {
  id: 'sampleLongForm',
  method: 'GET',
  steps: [
    {
      id: 'all',
      fields: [...Array(30).keys()].map((at) => {
        const label = `Field ${at + 1}`;
        return field(`field${at + 1}`, [maxLength(80)], { label: [label, label, label, label, label] });
      }),
    },
  ],
  submit: (_, values) => ({ received: values }),
};

/** An unknown type of field, and an invalid pattern. */
const odd: Form = {
  id: 'sampleOddForm',
  steps: [
    {
      id: 'all',
      fields: [
        field('firstName', [required(), pattern('([', 'R7P1006')]),
        field('lastName', [], { type: 'HOLOGRAM' }),
        field('email', rules.email),
      ],
    },
  ],
  submit: (call) => ({ received: call.body }),
};

export const sampleForms = [sample, long, odd, sampleWidgetsForm, sampleVariantsForm];
