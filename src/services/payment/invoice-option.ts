import { ApiEndpoints } from '@/network/api-endpoints';
import type { InvoiceOption } from '@/records/invoice';
import { InvoiceOptionActions } from '@/store/invoice-option/actions';
import { defineCalls } from '../engine/define-calls';
import type { Run } from '../engine/run';
import { callback, dispatch } from '../engine/steps';

/** The payload contains callbacks besides the fields, so only these are sent. */
const only =
  (names: string) =>
  ({ payload }: Run<{ payload: InvoiceOption }>) =>
    Object.fromEntries(names.split(/\s+/).map((name) => [name, payload[name as keyof InvoiceOption]]));

// Reading and writing options use different names for the same-address flag and for the phone's bar code.
const optionsToSet = only(
  `businessNumber carrierType carrierTypeName charityCode charityMoreFlag charityCarrierType citizenDCBarCode
   confirmCitizenDCBarCode memberId confirmPhoneBarCode randomCode sameWithAddressFlag region regionCode district
   districtCode address receiverName invoiceNumber invoiceNumberForDisplay invoiceDownloadUrl creditNoteNumber
   creditNoteNumberForDisplay creditNoteDownloadUrl defaultCharity otherCharityCode otherCharityCodeText streetName`,
);
const optionsToWrite = only(
  `businessNumber carrierType charityCode charityMoreFlag charityCarrierType citizenDCBarCode confirmCitizenDCBarCode
   phoneBarCode confirmPhoneBarCode sameAddressFlag region district address receiverName invoiceNumber`,
);

/** The electronic invoices of Taiwan. */
export const InvoiceSaga = defineCalls(InvoiceOptionActions, {
  setInvoiceOptions: {
    mode: 'latest',
    record: ApiEndpoints.setInvoiceOptionsModeApi,
    data: optionsToSet,
    afterLoss: { sendAgain: 'A cart has one invoice.' },
    success: [dispatch(InvoiceOptionActions.setInvoiceOptionsSuccess), callback('payload.onSuccess')],
    failure: [
      dispatch(InvoiceOptionActions.setInvoiceOptionsFailure, 'wrappedError'),
      callback('payload.onFail', 'networkError'),
    ],
  },
  createInvoiceOptions: {
    mode: 'latest',
    record: ApiEndpoints.createInvoiceOptionsApi,
    data: optionsToWrite,
    afterLoss: { sendAgain: 'A cart has one invoice.' },
    success: [dispatch(InvoiceOptionActions.createInvoiceOptionsSuccess), callback('payload.onSuccess')],
    failure: [
      dispatch(InvoiceOptionActions.createInvoiceOptionsFailure, 'wrappedError'),
      callback('payload.onFail', 'networkError'),
    ],
  },
  updateInvoiceOptions: {
    mode: 'latest',
    record: ApiEndpoints.updateInvoiceOptionsApi,
    data: optionsToWrite,
    afterLoss: { sendAgain: 'A cart has one invoice.' },
    success: [dispatch(InvoiceOptionActions.updateInvoiceOptionsSuccess), callback('payload.onSuccess')],
    failure: [
      dispatch(InvoiceOptionActions.updateInvoiceOptionsFailure, 'wrappedError'),
      callback('payload.onFail', 'networkError'),
    ],
  },
});
