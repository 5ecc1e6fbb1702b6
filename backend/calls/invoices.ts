import type { InvoiceOption } from '@/records/invoice';
import { findCart } from '../bag/find-cart';
import type { Call, Calls } from '../call';
import { placeOptions } from '../forms/place-lists';
import { lookup } from '../lookup';
import { Refusal } from '../refusal';

/** Valid format, but not issued by the tax office. */
const unknownBarcode = '/0000000';

const isBarcode = ({ phoneBarCode = '', confirmPhoneBarCode }: InvoiceOption) =>
  /^\/[0-9A-Z+.-]{7}$/.test(phoneBarCode) && phoneBarCode === confirmPhoneBarCode && phoneBarCode !== unknownBarcode;

const isCertificate = ({ citizenDCBarCode = '', confirmCitizenDCBarCode }: InvoiceOption) =>
  /^[A-Z]{2}\d{14}$/.test(citizenDCBarCode) && citizenDCBarCode === confirmCitizenDCBarCode;

const isAddress = ({ region, district, address }: InvoiceOption, call: Call) =>
  Boolean(region && address?.trim()) && placeOptions(call, 'DISTRICT', region).some(({ label }) => label === district);

const carriers = lookup<Record<string, (option: InvoiceOption, call: Call) => boolean>>({
  MEMBER: () => true,
  CHARITY: (option) =>
    /^\d{3,7}$/.test(option.charityCode ?? '') &&
    (!option.charityMoreFlag || isBarcode(option) || isCertificate(option)),
  MOBILE: isBarcode,
  CITIZEN_DIGITAL_CERTIFICATE: isCertificate,
  PAPER: isAddress,
});

function chooseCarrier(call: Call) {
  const cart = findCart(call);
  const option: InvoiceOption = call.body;
  if (!carriers[option.carrierType ?? '']?.(option, call) || !/^(\d{8})?$/.test(option.businessNumber ?? '')) {
    throw new Refusal('E170060', 'No invoice can be issued to this carrier');
  }
  cart.notes.invoice = option;
  return {};
}

/** Taiwan's electronic invoices. A choice replaces the previous one completely. */
export const invoiceCalls = {
  setInvoiceOptionsModeApi: chooseCarrier,
  createInvoiceOptionsApi: chooseCarrier,
  updateInvoiceOptionsApi: chooseCarrier,
} satisfies Calls;
