/*
 * Checks the way of an invoice choice from the cart to the form and back. `draftOf` unfolds a
 * stored option, `invoiceErrors` validates the inputs that the choice asks for, and
 * `invoiceRequest` folds the draft into an option again.
 */
import type { InvoiceOption } from '@/records/invoice';
import { draftOf, type InvoiceDraft, invoiceErrors, invoiceRequest } from './invoice-rules';

/**
 * A slash and seven characters, among them each punctuation mark that the rule permits.
 */
const phone = { phoneBarCode: '/AB12+.-', confirmPhoneBarCode: '/AB12+.-' };
/**
 * Two capitals and fourteen digits, the exact length that the rule demands.
 */
const citizen = { citizenDCBarCode: 'AB12345678901234', confirmCitizenDCBarCode: 'AB12345678901234' };

// The mobile and paper cases need a `businessNumber`, even an empty one, because the request gets
// a field for each input asked for.
test.each<InvoiceOption>([
  { carrierType: 'MEMBER' },
  { carrierType: 'CHARITY', charityCode: '885521' },
  { carrierType: 'CHARITY', charityCode: '168', charityMoreFlag: true, ...phone },
  { carrierType: 'CHARITY', charityCode: '885521', charityMoreFlag: true, ...citizen },
  { carrierType: 'MOBILE', ...phone, businessNumber: '12345678' },
  { carrierType: 'CITIZEN_DIGITAL_CERTIFICATE', ...citizen },
  { carrierType: 'PAPER', region: '台北市', district: '信義區', address: '松仁路 1 號', businessNumber: '' },
])('a stored choice is sent again unchanged: %j', (option) => {
  expect(invoiceErrors(draftOf(option))).toEqual({});
  expect(invoiceRequest(draftOf(option))).toEqual(option);
});

test('values typed for another carrier are neither validated nor sent', () => {
  // `draftOf()` leaves the charity 'fixed' and the record unset, so these three values, each of
  // which would break its rule, are not looked at.
  const draft: InvoiceDraft = { ...draftOf(), carrierType: 'CHARITY', loveCode: '1', myPhoneCode: 'x', phoneCode: 'x' };
  expect(invoiceErrors(draft)).toEqual({});
  expect(invoiceRequest(draft)).toEqual({ carrierType: 'CHARITY', charityCode: '885521' });
});

// The order of the ids counts, as it follows the inputs from top to bottom. In the charity case
// `confirmMyPhoneCode` is not reported: it is empty, and so is the code it repeats.
test.each<[Partial<InvoiceDraft>, string[]]>([
  [{ carrierType: 'MOBILE', phoneCode: 'AB123456', confirmPhoneCode: 'AB123456' }, ['phoneCode']],
  [
    { carrierType: 'MOBILE', phoneCode: '/AB12345', phoneBusinessCode: '123' },
    ['confirmPhoneCode', 'phoneBusinessCode'],
  ],
  [{ carrierType: 'CITIZEN_DIGITAL_CERTIFICATE', MOICACode: 'A1' }, ['MOICACode', 'confirmMOICACode']],
  [{ carrierType: 'CHARITY', charity: 'other', loveCode: '12', donationRecord: 'mobile' }, ['loveCode', 'myPhoneCode']],
  [{ carrierType: 'PAPER', address: '  ' }, ['region', 'district', 'address']],
])('%j is rejected at %j', (typed, inputs) => {
  expect(Object.keys(invoiceErrors({ ...draftOf(), ...typed }))).toEqual(inputs);
});
