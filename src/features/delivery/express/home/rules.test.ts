import { firstMode } from './address-mode';
import { addressAvailability, firstChoice } from './address-rules';
import {
  AreaMessages,
  areaFormOf,
  areaProblem,
  displayAddress,
  listName,
  lookupByLevels,
  lookupByPlace,
} from './area-rules';
import { recordOfStore } from './express-data';

const area = (depth: number, postalCode = '') => ({
  levels: ['A', 'B', 'C'].slice(0, depth).map((label) => ({ id: label.toLowerCase(), label })),
  postalCode,
});

test.each([
  [false, [], 'regular'],
  [true, undefined, 'smart'],
  [true, [{ id: '1' }], 'smart'],
  [true, [], 'fromScratch'],
])('with suggestions %s and the book %j the mode is %s', (isSmart, book, kind) => {
  expect(firstMode(isSmart, book).kind).toBe(kind);
});

test.each([
  [true, false, { isSelectable: true, isDimmed: false, hint: 'CHECKOUT_FAST_DELIVERY_DESC' }],
  [undefined, false, { isSelectable: true, isDimmed: true }],
  [false, false, { isSelectable: false, isDimmed: true, hint: undefined }],
  [true, true, { isSelectable: false, isDimmed: false, hint: 'CHECKOUT_NO_POSTCODE_DELIVERY_DESC' }],
])('an address served: %s, lacking a needed code: %s', (isHomeExpressDeliverySupported, needsPostalCode, verdict) => {
  const needs = { needsPostalCode, regionSupportExpress: true };
  expect(addressAvailability({ isHomeExpressDeliverySupported }, needs)).toMatchObject(verdict);
});

test.each([
  ['a', 'c', 'a'],
  [undefined, 'c', 'c'],
  ['contact', 'deleted', 'b'],
])('with %s on the bag and %s used last, %s is ticked', (onCart, lastUsed, id) => {
  expect(firstChoice([{ id: 'a' }, { id: 'b', isDefaultShippingAddress: true }, { id: 'c' }], onCart, lastUsed)).toBe(
    id,
  );
});

test.each([
  ['tvyhk', true, area(1), AreaMessages.lacksCity],
  ['tvyhk', true, area(2), undefined],
  ['tvyth', false, area(2), AreaMessages.lacksLevel],
  ['tvyth', false, area(3), undefined],
  ['tvysg', true, area(0, '23880'), AreaMessages.wrongPostalCode],
  ['tvysg', true, area(0, '23880a'), AreaMessages.wrongPostalCode],
  ['tvysg', true, area(0, '238801'), undefined],
  ['tvymy', true, area(1, '5510'), AreaMessages.lacksCity],
  ['tvymy', true, area(2), AreaMessages.lacksPostalCode],
  ['tvymy', true, area(2, '551000'), AreaMessages.wrongPostalCode],
  ['tvymy', true, area(2, '5510'), undefined],
  ['tvytw', false, area(2, '12 Songzhi Lane'), undefined],
])('the check of an area, case %#: %s', (market, isVisible, entered, problem) => {
  expect(areaProblem(areaFormOf(market, isVisible), entered)).toBe(problem);
});

test.each([
  ['tvyhk', { addresslevel1: 'a', addresslevel2: 'b' }, { addresslevel1: 'district' }],
  ['tvyth', { addresslevel1: 'a', addresslevel2: 'b', addresslevel3: 'c' }, { addresslevel1: 'key' }],
  ['tvyid', { addresslevel1: 'a', addresslevel2: 'b', addresslevel3: 'c', postalCode: '1' }, { postalCode: '2' }],
  ['tvyvn', { addresslevel1: 'a', addresslevel2: 'b', addresslevel3: 'c' }, undefined],
])('%s asks for the store of an area and of a place', (market, byLevels, byPlace) => {
  expect(lookupByLevels(market, area(3, '1'))).toEqual(byLevels);
  expect(lookupByPlace(market, { district: 'district', storeMappingKey: 'key', postalCode: '2' })).toEqual(byPlace);
});

test.each([
  ['tvyhk', false, area(2), 'B', 'A'],
  ['tvyth', false, area(3), 'C', 'A\nB\nC'],
  ['tvymy', true, area(2, '55100'), 'A, B', 'A\nB'],
  ['tvytw', true, area(2, 'Lane'), 'Lane', 'A\nB'],
  ['tvysg', true, area(0, '238801'), undefined, undefined],
])('how %s shows an area', (market, isVisible, entered, homePageAddress, fullAddress) => {
  expect(displayAddress(areaFormOf(market, isVisible), entered)).toEqual({ homePageAddress, fullAddress });
});

test('a level without a field name has no list', () => {
  expect(['CITY_', 'N/A', '', undefined].map((field) => listName(field, 'a'))).toEqual([
    'CITY_a',
    undefined,
    undefined,
    undefined,
  ]);
});

test('a store in Taiwan shows its area without repetitions', () => {
  const address = { town: '台北市', province: '台北市信義區', displayAddress1: '110松智路', displayAddress4: '110' };
  const record = { selectedState: '台北市', selectedCity: '信義區', selectedPostalCode: '松智路' };
  expect(recordOfStore('tvytw', { address })).toEqual(record);
  expect(recordOfStore('tvyth', { address })).toBeUndefined();
});
