import type { InvoiceOption } from '@/records/invoice';
import { createActions, triplet } from '../create-actions';
import type { Done, Failed } from '../request-types';

type Choice = [payload: InvoiceOption & { onSuccess?: Done; onFail?: Failed }];
type Requests = { setInvoiceOptions: Choice; createInvoiceOptions: Choice; updateInvoiceOptions: Choice };

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: InvoiceOptionActions } = createActions({
  ...triplet('setInvoiceOptions', request, ['payload']),
  ...triplet('createInvoiceOptions', request, ['payload']),
  ...triplet('updateInvoiceOptions', request, ['payload']),
}).typed<Requests>();
