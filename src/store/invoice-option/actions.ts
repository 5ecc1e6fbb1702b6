import { createActions, triplet } from '../create-actions';

const request = ['payload', 'onSuccess', 'onFailure'] as const;

export const { ActionTypes, Actions: InvoiceOptionActions } = createActions({
  ...triplet('setInvoiceOptions', request, ['payload']),
  ...triplet('createInvoiceOptions', request, ['payload']),
  ...triplet('updateInvoiceOptions', request, ['payload']),
});
