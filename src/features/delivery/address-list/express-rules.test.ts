/*
 * Tests whether an address can be chosen, is dimmed and gets a hint in a given checkout situation.
 * Each case lists only its differences from an address within reach and an express bag.
 */
import { expressAvailability } from './express-rules';

const inExpressBag = {
  isExpressDelivery: true,
  isExpressMode: true,
  showFD: true,
  regionSupportExpress: true,
  market: 'tvymy',
  orderCountry: 'MY',
};
const reached = { isHomeExpressDeliverySupported: true, postalCode: '50000', country: { isocode: 'MY' } };
/**
 * Spread over the address above, this changes one flag and keeps the postal code and the country.
 */
const outOfReach = { isHomeExpressDeliverySupported: false };
const fast = 'CHECKOUT_FAST_DELIVERY_DESC';
const noPostcode = 'CHECKOUT_NO_POSTCODE_DELIVERY_DESC';

// After the name come the changes to the address and to the situation, then the expected verdict.
// Selectable and dimmed are not opposites: an address abroad is neither.
test.each([
  ['within reach', {}, {}, true, false, fast],
  ['out of reach', outOfReach, {}, false, true, undefined],
  ['out of reach, in the standard bag', outOfReach, { isExpressMode: false }, true, false, undefined],
  ['in a market without express', {}, { regionSupportExpress: false, showFD: false }, false, true, undefined],
  ['abroad', { country: { isocode: 'SG' } }, {}, false, false, fast],
  ['without a postal code', { postalCode: '' }, {}, true, false, noPostcode],
  ['without a postal code or an order country', { postalCode: '' }, { orderCountry: '' }, false, false, noPostcode],
  ['without a postal code where none is needed', { postalCode: '' }, { market: 'tvyhk' }, true, false, fast],
  ['without a postal code, for standard delivery', { postalCode: '' }, { isExpressDelivery: false }, true, false, fast],
])('an address %s', (_, address, situation, isSelectable, isDimmed, hint) => {
  const verdict = expressAvailability({ ...reached, ...address }, { ...inExpressBag, ...situation });
  expect(verdict).toEqual({ isSelectable, isDimmed, hint });
});
