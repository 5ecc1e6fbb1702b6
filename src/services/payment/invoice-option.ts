import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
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

const call = (
  name: 'setInvoiceOptions' | 'createInvoiceOptions' | 'updateInvoiceOptions',
  record: EndpointRecord<InvoiceOption>,
  data: ReturnType<typeof only>,
) => ({
  mode: 'latest' as const,
  record,
  data,
  afterLoss: { sendAgain: 'A cart has one invoice.' },
  success: [dispatch(InvoiceOptionActions[`${name}Success`]), callback('payload.onSuccess')],
  failure: [
    dispatch(InvoiceOptionActions[`${name}Failure`], 'wrappedError'),
    callback('payload.onFail', 'networkError'),
  ],
});

/** The electronic invoices of Taiwan. */
export const InvoiceSaga = defineCalls(InvoiceOptionActions, {
  setInvoiceOptions: call('setInvoiceOptions', ApiEndpoints.setInvoiceOptionsModeApi, optionsToSet),
  createInvoiceOptions: call('createInvoiceOptions', ApiEndpoints.createInvoiceOptionsApi, optionsToWrite),
  updateInvoiceOptions: call('updateInvoiceOptions', ApiEndpoints.updateInvoiceOptionsApi, optionsToWrite),
});
