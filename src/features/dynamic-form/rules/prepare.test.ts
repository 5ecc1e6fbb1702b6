import { inMarket } from '@test/in-market';
import type { FormField } from '@/records/form';
import { fieldsOf, fieldValue, hasRow, withValue } from './fields';
import { prepareForm } from './prepare';
import { followToggle } from './toggles';

const DYNAMIC_FORM = {
  SPECIAL_COUNTRY_CODE_TYPES: ['MOBILE_COUNTRY_CODE'],
  SPECIAL_MOBILE_NAMES: ['mobileNumber', 'contactMobileNumber'],
  TOGGLE_MAPPING: { PARENT_TYPE: 'TOGGLER', PARENT_NAME: 'none', CHILDREN_TYPE: 'TOGGLER', CHILDREN_NAME: 'email|sms' },
};
beforeEach(() => inMarket('tvyhk', { config: { DYNAMIC_FORM } }));

const prepared = (fields: FormField[], defaultValues?: object, id = 'form') =>
  fieldsOf(prepareForm({ id, steps: [{ fields }] }, { defaultValues }), 0);
const from = (path: string, more: FormField = {}): FormField => ({ dtoFieldsForDataRead: [path], ...more });
const entries = [{ product: { code: 'A1' } }, { product: { code: 'B2' } }];

test.each<[FormField, object | undefined, string]>([
  [from('a.b'), { a: { b: 7 } }, '7'],
  [from('address.town'), { town: 'Sha Tin' }, 'Sha Tin'],
  [from('a', { inputValue: 'typed' }), { a: 'stored' }, 'typed'],
  [from('a', { defaultValue: 'own' }), {}, 'own'],
  [from('a'), { a: { nested: 1 } }, ''],
  [from('a#SMS', { type: 'TOGGLER' }), { a: ['SMS'] }, 'true'],
  [from('a#SMS', { type: 'TOGGLER', defaultValue: 'true' }), {}, 'false'],
  [from('a#SMS', { type: 'TOGGLER', inputValue: 'false' }), { a: ['SMS'] }, 'false'],
  [from('a#SMS', { type: 'TOGGLER' }), undefined, 'false'],
  [from('a', { type: 'CHECKBOX' }), { a: true }, 'true'],
  [from('a', { type: 'CHECKBOX', defaultValue: 'true' }), { a: false }, 'false'],
  [from('a', { type: 'CHECKBOX', defaultValue: 'false' }), {}, 'false'],
  [{ specialType: 'MULTILINE', dtoFieldsForDataRead: ['a', 'b', 'c'] }, { a: '1', c: '3' }, '1\n3'],
  [from('x', { name: 'orderNumber' }), { code: 'long', trimmedCode: 'short' }, 'short'],
  [from('entries.product.code', { name: 'productCode' }), { entries }, 'A1, B2'],
  [from('entries', { name: 'productCode', type: 'SELECTIVE_PRODUCTS' }), { entries }, 'A1, B2'],
])('%j prefilled from %j has the value %j', (field, data, value) =>
  expect(fieldValue(prepared([field], data)[0])).toBe(value),
);

test('the first sign-in prefills only hidden fields', () => {
  const fields = prepared([from('a'), from('a', { type: 'HIDDEN' })], { a: '1' }, 'firstSignInForm_m');
  expect(fields.map(fieldValue)).toEqual(['', '1']);
});

const listed = { type: 'SELECT', fieldOptionType: 'MOBILE_COUNTRY_CODE' };
test.each([{ type: 'MOBILE_COUNTRY_CODE' }, listed])('%j is combined with the next mobile number only', (code) => {
  const fields = prepared([
    { name: 'code', ...code },
    { name: 'mobileNumber', type: 'TEXT' },
    { name: 'contactMobileNumber', type: 'TEXT' },
  ]);
  expect(fields.map(({ type }) => type)).toEqual([code.type, 'SPECIAL_MOBILE_PHONE', 'TEXT']);
  expect([0, 1, 2].map((index) => hasRow(fields, index))).toEqual([false, true, true]);
});

test('an invalid field or list does not hide the others', () => {
  const broken = {
    steps: [{ fields: [null, { name: 'a', constraints: null, dtoFields: null, optionList: {} }] }, { fields: 'none' }],
  };
  expect(prepareForm(broken as never, {}).steps).toEqual([
    { fields: [{ name: 'a', constraints: [], optionList: [] }] },
    { fields: [] },
  ]);
});

test('the parent of a group of switches is on only when no child is', () => {
  let fields = prepared(
    ['none', 'email', 'sms'].map((name) => from(`a#${name}`, { name, type: 'TOGGLER' })),
    {},
  );
  const set = (index: number, value: string) => {
    const changed = withValue(fields[index] ?? {}, value);
    fields = followToggle(fields.with(index, changed), changed);
    return fields.map(fieldValue).join(' ');
  };
  expect(fields.map(fieldValue).join(' ')).toBe('true false false');
  expect(set(1, 'true')).toBe('false true false');
  expect(set(1, 'false')).toBe('true false false');
  expect(set(0, 'false')).toBe('false true true');
  expect(set(0, 'true')).toBe('true false false');
});
