import { checkReturn, enquire, type ReturnStep, requestReturn } from '../../orders/after-sales';
import { type Form, field, hidden, select } from '../define';
import { maxLength, pattern, required, rules } from '../rules';

const longText = { specialType: 'MULTILINE' } as const;

/** Cash payments are refunded to a bank account. */
const returnForm = (step: ReturnStep, isCash: boolean): Form => ({
  id: `mobile${step}ReturnRequest${isCash ? 'Cash' : 'NonCash'}RefundForm`,
  steps: [
    {
      id: 'request',
      fields: [
        { ...hidden('orderCode'), dtoFieldsForDataRead: ['code'] },
        select('returnReason', 'REFUND_REASON', { type: 'RADIO' }),
        ...(isCash ? [field('bankAccount', [required(), pattern('^\\d{8,16}$', 'E141007')], { digitOnly: true })] : []),
        field('comment', [maxLength(200)], longText),
      ],
      accept: (call, values) => void checkReturn(call, step, values),
    },
  ],
  submit: (call, values) => requestReturn(call, step, values),
});

const enquiryForm: Form = {
  id: 'mobileOrderEnquiryForm',
  steps: [
    {
      id: 'enquiry',
      fields: [
        field('orderNumber', [required()], { readOnly: true }),
        field('email', rules.email, { dtoFieldsForDataRead: ['defaultAddress.email'] }),
        field('productCode', [], { type: 'SELECTIVE_PRODUCTS', dtoFieldsForDataRead: ['entries'] }),
        select('subject', 'ENQUIRY_SUBJECT'),
        field('message', [required(), maxLength(500)], longText),
      ],
    },
  ],
  submit: (call, values) => enquire(call, values),
};

export const afterSalesForms: Form[] = [
  enquiryForm,
  ...(['Create', 'Confirm'] as const).flatMap((step) => [returnForm(step, true), returnForm(step, false)]),
];
