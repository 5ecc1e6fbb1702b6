import type { Form } from '../define';
import { mobileFields, nameFields } from '../fields';
import { deliveryAddressForms } from './delivery-addresses';

/** Who collects an order at a store. */
const pickup: Form = {
  id: 'createClickAndCollectInfo',
  link: '/users/current/addresses?formId=createClickAndCollectInfo',
  steps: [{ id: 'contact', fields: (call) => [...nameFields, ...mobileFields(call)] }],
};

export const addressForms = [...deliveryAddressForms, pickup];
