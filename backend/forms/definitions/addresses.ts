import { type Form, field } from '../define';
import { mobileFields, nameFields, placeFields } from '../fields';
import { required, rules } from '../rules';

const delivery: Form = {
  id: 'mobileAccountCreateDeliveryAddressForm',
  link: '/users/current/addresses?formId=mobileAccountCreateDeliveryAddressForm',
  steps: [
    {
      id: 'address',
      fields: (call) => [
        ...nameFields,
        ...mobileFields(call),
        ...placeFields(call),
        field('addressLine1', [required()]),
        ...(call.market.id === 'tvyhk' ? [] : [field('postalCode', [rules.postalCode], { digitOnly: true })]),
      ],
    },
  ],
};

/** Who collects an order at a store. */
const pickup: Form = {
  id: 'createClickAndCollectInfo',
  link: '/users/current/addresses?formId=createClickAndCollectInfo',
  steps: [{ id: 'contact', fields: (call) => [...nameFields, ...mobileFields(call)] }],
};

export const addressForms = [delivery, pickup];
