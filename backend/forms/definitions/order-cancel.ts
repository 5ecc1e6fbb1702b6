import { type Form, field, hidden, select } from '../define';

/** Only its questions are used: the app sends the answers with the cancellation itself. */
export const orderCancelForm: Form = {
  id: 'mobileOrderCancelForm',
  steps: [
    {
      id: 'reason',
      fields: [
        hidden('orderCode', '', 'code'),
        select('cancelReason', 'CANCEL_REASON', { type: 'RADIO' }),
        field('otherAdvice'),
      ],
    },
  ],
};
