import type { Call } from '../../call';
import type { Form } from '../define';
import { mobileFields, nameFields } from '../fields';
import { deliveryAddressForms } from './delivery-addresses';

/** In Vietnam one field takes the whole name. */
const contactNames = ({ market }: Call) =>
  market.id === 'tvyvn' ? nameFields.filter(({ name }) => name === 'lastName') : nameFields;

/** Who collects an order at a store. */
const pickup: Form = {
  id: 'createClickAndCollectInfo',
  link: '/users/current/addresses?formId=createClickAndCollectInfo',
  steps: [{ id: 'contact', fields: (call) => [...contactNames(call), ...mobileFields(call)] }],
};

export const addressForms = [...deliveryAddressForms, pickup];
