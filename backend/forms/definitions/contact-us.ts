import { photoType } from '../../chat/photo';
import { Refusal } from '../../refusal';
import { atField } from '../check';
import { type Form, field, select } from '../define';
import { namesOf } from '../fields';
import { maxLength, required, rules } from '../rules';

function checkPhoto(address: string | undefined): void {
  if (address && !photoType(address.replace(/^data:image\/\w+;base64,/, ''))) {
    throw new Refusal('enquiry_image_type', 'The attachment is no photo');
  }
}

/** A question to customer care, acknowledged by e-mail. */
export const contactUsForm: Form = {
  id: 'mobileContactUsForm',
  steps: [
    {
      id: 'question',
      fields: (call) => [
        ...namesOf(call),
        field('email', rules.email, { dtoFieldsForDataRead: ['defaultAddress.email'] }),
        select('subject', 'ENQUIRY_SUBJECT'),
        field('orderNumber', [maxLength(20)], {
          dependsOnField: 'subject',
          dependsOnFieldValueIsIn: ['DELIVERY', 'PAYMENT'],
        }),
        field('message', [required(), maxLength(500)], { specialType: 'MULTILINE' }),
        field('photo', [], { type: 'ATTACHMENT' }),
      ],
      accept: (_, { photo }) => void atField('photo', () => checkPhoto(photo)),
    },
  ],
  submit({ shop }, { email = '', message, photo }) {
    atField('photo', () => checkPhoto(photo));
    const text = `We have your question: ${message} (photos: ${photo ? 1 : 0})`;
    shop.outbox.send({ channel: 'EMAIL', to: email, text });
    return {};
  },
};
