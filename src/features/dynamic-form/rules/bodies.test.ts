import { inMarket } from '@test/in-market';
import type { FormDefinition, FormField } from '@/records/form';
import { getAllStepsRequestBody, getRequestBodyByStepIdx } from './simple-body';
import { getStepData } from './step-data';

beforeEach(() => inMarket('tvyhk'));

const to = (path: string, inputValue?: string, more: FormField = {}): FormField => ({
  dtoFields: [path],
  inputValue,
  ...more,
});
const formOf = (...steps: FormField[][]): FormDefinition => ({
  submit: '/all',
  requestMethod: 'PUT',
  steps: steps.map((fields, at) => ({ submit: `/step${at}`, fields })),
});
const kowloon = { type: 'SELECT', optionList: [{ id: 'KLN', label: 'Kowloon' }] };
const onlyFor = (value: string) => ({ dependsOnField: 'kind', dependsOnFieldValueIsIn: [value] });

test.each<[string, FormField[], object]>([
  ['nested paths', [to('a.b', '1'), to('a.c', '2')], { a: { b: '1', c: '2' } }],
  ['a label as its id', [to('a', 'Kowloon', kowloon), to('b', 'Moon', kowloon)], { a: 'KLN', b: 'Moon' }],
  ['ticks as one list', [to('a.b#X', 'true'), to('a.b#Y', 'false'), to('a.b#Z', 'true')], { a: { b: ['X', 'Z'] } }],
  ['no tick as an empty list', [to('a#X', 'false')], { a: [] }],
  ['a fixed list', [to('a.communication#SMS,EMAIL', 'x')], { a: { communication: ['SMS', 'EMAIL'] } }],
  ['a referral code', [to('invitationCodes#p,FRIEND,q', 'AB')], { invitationCodes: [{ type: 'FRIEND', code: 'AB' }] }],
  ['no referral code', [to('invitationCodes#p,FRIEND,q', '')], { invitationCodes: [] }],
  ['nothing for a malformed one', [to('invitationCodes#p,q', 'AB')], {}],
  ['a captcha', [to('captcha', 't|abc')], { captcha: { token: 't', passphrase: 'abc' } }],
  ['nothing for half a captcha', [to('captcha', 'abc')], {}],
  [
    'an empty date of birth',
    [to('a.dateOfBirth', ''), to('dateOfBirth', '')],
    { a: { dateOfBirth: null }, dateOfBirth: '' },
  ],
  ['an empty hidden field', [to('a', undefined, { type: 'HIDDEN' })], { a: '' }],
  [
    '"no promotions"',
    [to('a', 'true', { name: 'noReceivePromotions' }), to('b', 'false', { name: 'noReceivePromotions' })],
    { a: '' },
  ],
  [
    'active dependents only',
    [{ name: 'kind', defaultValue: 'A' }, to('a', '1', onlyFor('A')), to('b', '2', onlyFor('B'))],
    { a: '1' },
  ],
])('step data sends %s', (_, fields, body) => {
  expect(getStepData(formOf(fields), 0)[0].params).toStrictEqual(body);
});

test('the last step sends the whole form with the values of earlier steps; the simple body uses the later ones', () => {
  const form = formOf([to('a.x', 'first')], [to('skipped', '1')], [to('a.x', 'last'), to('a.y', '2')]);
  expect(getStepData(form, 1)).toEqual([{ api: '/step1', params: { skipped: '1' } }]);
  expect(getStepData(form, 2, 1)[1]).toEqual({
    api: '/all',
    requestMethod: 'PUT',
    params: { a: { x: 'first', y: '2' } },
  });
  expect(getAllStepsRequestBody(form)).toEqual({ a: { x: 'last', y: '2' }, skipped: '1' });
});

test.each<[FormField, object]>([
  [to('a.b#X', 'true'), { a: { 'b#X': 'true' } }],
  [to('a', 'Kowloon', kowloon), { a: 'Kowloon' }],
  [to('a', 'x', { name: 'preferencesInformation' }), { a: { language: { isocode: '' } } }],
  [to('a', undefined, { type: 'HIDDEN', name: 'isocode' }), { a: '' }],
  [to('a', 't|abc', { type: 'CAPTCHA' }), { a: { token: 't', passphrase: 'abc' } }],
  [to('a.b', undefined, { type: 'SELECTIVE_PRODUCTS', defaultValue: '1' }), {}],
])('the simple body of %j is %j', (field, body) => {
  expect(getRequestBodyByStepIdx(formOf([field]), 0)).toStrictEqual(body);
});

test('a path of the definition cannot change Object.prototype', () => {
  getStepData(formOf([to('__proto__.polluted', 'yes'), to('constructor.prototype.polluted', 'yes')]), 0);
  expect({}).not.toHaveProperty('polluted');
});
