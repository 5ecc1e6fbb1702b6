import { redeemCode } from '../../accounts/one-time-codes';
import type { Text } from '../../shop/languages';
import { type Form, field, select, title } from '../define';
import { captchaField, codeStep, mobileFields, placeFields, promotionFields, termsField } from '../fields';
import { maxLength, required, rules } from '../rules';

const action = 'SAMPLE_WIDGETS';

const linkedText: Text = [
  'Tell me of 10% days, as the %REG_PRIVACY_POLICY% describes',
  '按%REG_PRIVACY_POLICY%通知我9折優惠日',
  'แจ้งวันลด 10% ตาม%REG_PRIVACY_POLICY%',
  'Kabari saya saat diskon 10%, sesuai %REG_PRIVACY_POLICY%',
  'Báo tôi ngày giảm 10%, theo %REG_PRIVACY_POLICY%',
];

/** A list that is too long to scroll through. */
const floors = [...Array(300).keys()].map((at) => ({ id: `F${at + 1}`, label: `${at + 1}/F` }));

const since: Text = ['Member since', '入會月份', 'เป็นสมาชิกตั้งแต่', 'Member sejak', 'Thành viên từ'];
const card: Text = ['Card', '會員卡', 'บัตร', 'Kartu', 'Thẻ'];
const language: Text = ['Language', '語言', 'ภาษา', 'Bahasa', 'Ngôn ngữ'];

/** Rarer variants of widgets, and a step that only card holders get. */
export const sampleVariantsForm: Form = {
  id: 'sampleVariantsForm',
  steps: [
    {
      id: 'person',
      fields: (call) => [
        ...mobileFields(call).map((one) => ({ ...one, isEnableOTPBtn: true })),
        field('isocode', [], { specialType: 'LANGUAGE_ISOCODE', defaultValue: 'th', label: language }),
        field('since', [], { specialType: 'DATE', label: since }),
        field('card', [required()], {
          type: 'RADIO',
          label: card,
          optionList: [
            { id: 'PLASTIC', label: 'Plastic', iconClass: 'CARD_FACE_INFO' },
            { id: 'NONE', label: 'None' },
          ],
        }),
      ],
      accept: (_, values) => (values.card === 'NONE' ? { nextFormStepId: 'captcha' } : undefined),
    },
    { id: 'card', isOptional: true, fields: [field('memberCardNum', [required()], { digitOnly: true })] },
    { id: 'captcha', fields: [captchaField] },
  ],
  submit: (call) => ({ received: call.body }),
};

/** Every widget. Its first step sends no code, so the code sheet has to ask for one. */
export const sampleWidgetsForm: Form = {
  id: 'sampleWidgetsForm',
  steps: [
    {
      id: 'all',
      fields: (call) => [
        title(['Every widget', '所有欄位', 'ช่องกรอกทุกแบบ', 'Semua jenis kolom', 'Mọi loại ô nhập']),
        field('email', [], { type: 'DISPLAY_TEXT', defaultValue: 'mei@example.com', dtoFields: [] }),
        select('titleCode', 'TITLE', { type: 'RADIO' }),
        field('firstName', rules.firstName),
        ...mobileFields(call),
        field('dateOfBirth', [required()], { specialType: 'DATE' }),
        field('memberCardNum', [], { digitOnly: true }),
        ...placeFields(call),
        field('floor', [], { type: 'SELECT', optionList: floors }),
        field('addressLine1'),
        field('productCode', [], { type: 'SELECTIVE_PRODUCTS', dtoFieldsForDataRead: [] }),
        field('message', [maxLength(200)], { specialType: 'MULTILINE' }),
        field('photo', [], { type: 'ATTACHMENT' }),
        ...promotionFields,
        field('reminders', [], { type: 'CHECKBOX', label: linkedText }),
        captchaField,
        termsField,
      ],
    },
    codeStep(action),
  ],
  submit(call, values) {
    redeemCode(call, values, action);
    return { received: call.body };
  },
};
