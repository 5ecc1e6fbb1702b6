import type { InvoiceCarrierType, InvoiceOption } from '@/records/invoice';

/** The Child Welfare League Foundation, which is offered by name. */
const FIXED_CHARITY = '885521';

const blank = {
  loveCode: '',
  // What a donation is recorded on
  myPhoneCode: '',
  confirmMyPhoneCode: '',
  myMOICACode: '',
  confirmMyMOICACode: '',
  // The mobile barcode
  phoneCode: '',
  confirmPhoneCode: '',
  phoneBusinessCode: '',
  // The citizen's certificate
  MOICACode: '',
  confirmMOICACode: '',
  // The paper invoice
  region: '',
  district: '',
  address: '',
  businessCode: '',
};

export type InputId = keyof typeof blank;

/** The page's complete state. What was typed for one carrier stays while another is chosen. */
export interface InvoiceDraft extends Record<InputId, string> {
  carrierType?: InvoiceCarrierType;
  charity: 'fixed' | 'other';
  donationRecord?: 'mobile' | 'certificate';
  /** A paper invoice goes to the delivery address. Not sent: the address itself is. */
  isSameAddress?: boolean;
}

/** The initial state, from what the cart has stored. */
export function draftOf(option: InvoiceOption = {}): InvoiceDraft {
  const { carrierType, charityCode = '', phoneBarCode: phone = '', citizenDCBarCode: citizen = '' } = option;
  const { businessNumber = '', region = '', district = '', address = '' } = option;
  const isOtherCharity = charityCode !== '' && charityCode !== FIXED_CHARITY;
  const stored: Record<InvoiceCarrierType, Partial<InvoiceDraft>> = {
    MEMBER: {},
    CHARITY: {
      ...(isOtherCharity && { charity: 'other', loveCode: charityCode }),
      ...(phone && { donationRecord: 'mobile', myPhoneCode: phone, confirmMyPhoneCode: phone }),
      ...(citizen && { donationRecord: 'certificate', myMOICACode: citizen, confirmMyMOICACode: citizen }),
    },
    MOBILE: { phoneCode: phone, confirmPhoneCode: phone, phoneBusinessCode: businessNumber },
    CITIZEN_DIGITAL_CERTIFICATE: { MOICACode: citizen, confirmMOICACode: citizen },
    PAPER: { region, district, address, businessCode: businessNumber },
  };
  return { ...blank, charity: 'fixed', ...(carrierType && { carrierType, ...stored[carrierType] }) };
}

/** Returns the key of an error text. */
type Rule = (text: string, draft: InvoiceDraft) => string | undefined;

const matches =
  (pattern: RegExp, error: string): Rule =>
  (text) =>
    pattern.test(text) ? undefined : error;
const repeats =
  (id: InputId): Rule =>
  (text, draft) =>
    text === draft[id] ? undefined : 'checkout_receipt_error_notSame';

const barcode = matches(/^\/[0-9A-Z+.-]{7}$/, 'checkout_receipt_error_phone_barcode');
const certificate = matches(/^[A-Z]{2}\d{14}$/, 'checkout_receipt_error_citizen_dc');
const businessNumber = matches(/^(\d{8})?$/, 'checkout_receipt_error_business_num');
const filled = matches(/\S/, 'checkout_receipt_error_required');

/** The field of the request that each input fills, and its rule. */
const inputs: Record<InputId, [keyof InvoiceOption, Rule]> = {
  loveCode: ['charityCode', matches(/^\d{3,7}$/, 'checkout_receipt_error_charity_code')],
  myPhoneCode: ['phoneBarCode', barcode],
  confirmMyPhoneCode: ['confirmPhoneBarCode', repeats('myPhoneCode')],
  myMOICACode: ['citizenDCBarCode', certificate],
  confirmMyMOICACode: ['confirmCitizenDCBarCode', repeats('myMOICACode')],
  phoneCode: ['phoneBarCode', barcode],
  confirmPhoneCode: ['confirmPhoneBarCode', repeats('phoneCode')],
  phoneBusinessCode: ['businessNumber', businessNumber],
  MOICACode: ['citizenDCBarCode', certificate],
  confirmMOICACode: ['confirmCitizenDCBarCode', repeats('MOICACode')],
  region: ['region', filled],
  district: ['district', filled],
  address: ['address', filled],
  businessCode: ['businessNumber', businessNumber],
};

const recordInputs = {
  mobile: ['myPhoneCode', 'confirmMyPhoneCode'],
  certificate: ['myMOICACode', 'confirmMyMOICACode'],
} satisfies Record<string, InputId[]>;

/** The inputs for the current choice, from top to bottom. */
function askedInputs({ carrierType = 'MEMBER', charity, donationRecord }: InvoiceDraft): InputId[] {
  const asked: Record<InvoiceCarrierType, InputId[]> = {
    MEMBER: [],
    CHARITY: [
      ...(charity === 'other' ? ['loveCode' as const] : []),
      ...(donationRecord ? recordInputs[donationRecord] : []),
    ],
    MOBILE: ['phoneCode', 'confirmPhoneCode', 'phoneBusinessCode'],
    CITIZEN_DIGITAL_CERTIFICATE: ['MOICACode', 'confirmMOICACode'],
    PAPER: ['region', 'district', 'address', 'businessCode'],
  };
  return asked[carrierType] ?? [];
}

/** The keys of the error texts, by input. Without any the draft may be sent. */
export function invoiceErrors(draft: InvoiceDraft): Partial<Record<InputId, string>> {
  const verdicts = askedInputs(draft).map((id) => [id, inputs[id][1](draft[id], draft)]);
  return Object.fromEntries(verdicts.filter(([, error]) => error));
}

export function invoiceRequest(draft: InvoiceDraft): InvoiceOption {
  const { carrierType, donationRecord } = draft;
  return {
    carrierType,
    ...(carrierType === 'CHARITY' && { charityCode: FIXED_CHARITY, ...(donationRecord && { charityMoreFlag: true }) }),
    ...Object.fromEntries(askedInputs(draft).map((id) => [inputs[id][0], draft[id].trim()])),
  };
}
