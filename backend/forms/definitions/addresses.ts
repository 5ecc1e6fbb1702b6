import type { Call } from '../../call';
import type { Form } from '../define';
import { mobileFields, namesOf } from '../fields';
import { deliveryAddressForms } from './delivery-addresses';

/** In Vietnam one field takes the whole name. */
const contactNames = (call: Call) =>
  namesOf(call).filter(({ name }) => name === 'lastName' || call.market.id !== 'tvyvn');

/** Who collects an order at a store. */
const pickup: Form = {
  id: 'createClickAndCollectInfo',
  link: '/users/current/addresses?formId=createClickAndCollectInfo',
  steps: [{ id: 'contact', fields: (call) => [...contactNames(call), ...mobileFields(call)] }],
};

export const addressForms = [...deliveryAddressForms, pickup];
