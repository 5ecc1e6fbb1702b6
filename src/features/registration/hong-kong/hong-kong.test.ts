import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import type { FormDefinition, FormField } from '@/records/form';
import { accountCheckBody } from './code-requests';
import { credentialsOf } from './new-account';
import { PointroveFormHelpers } from './pointrove-form-helpers';

const goGreen = (isOn: boolean) => jest.spyOn(BuConfigFlags, 'isPointroveGoGreenOn').mockReturnValue(isOn);
afterEach(() => jest.restoreAllMocks());

const formOf = (...steps: FormField[][]): FormDefinition => ({
  submit: '/all',
  requestMethod: 'PUT',
  steps: steps.map((fields, at) => ({
    submit: `/step${at}`,
    fields: fields.map((field) => ({ dtoFields: [field.name ?? ''], ...field })),
  })),
});

test.each<[string, boolean, FormField[], object]>([
  [
    'a hidden field sends its default',
    false,
    [{ name: 'a', type: 'HIDDEN', defaultValue: '1', inputValue: '2' }],
    { a: '1' },
  ],
  ['a hidden field without one sends nothing', false, [{ name: 'otpVerify', type: 'HIDDEN' }], {}],
  [
    'a field is sent though its condition does not hold',
    false,
    [
      { name: 'a', inputValue: 'no' },
      { name: 'b', inputValue: '2', dependsOnField: 'a', dependsOnFieldValueIsIn: ['yes'] },
    ],
    { a: 'no', b: '2' },
  ],
  ['a missing address is empty with go-green', true, [{ name: 'email' }], { email: '' }],
  ['a missing address is left out without it', false, [{ name: 'email' }], {}],
])('%s', (_, isGoGreen, fields, params) => {
  goGreen(isGoGreen);
  expect(PointroveFormHelpers.getStepData(formOf(fields), 0)[0].params).toEqual(params);
});

test('only the last step sends the whole form, in which values of earlier steps take precedence', () => {
  const form = formOf([{ name: 'a', inputValue: '1' }], [{ name: 'a', inputValue: '2' }]);
  expect([0, 1, 2].map((step) => PointroveFormHelpers.getStepData(form, step))).toEqual([
    [{ api: '/step0', params: { a: '1' } }],
    [
      { api: '/step1', params: { a: '2' } },
      { api: '/all', requestMethod: 'PUT', params: { a: '1' } },
    ],
    [{}],
  ]);
});

test.each([
  ['852', { type: 'SMS', target: '61110000', countryCode: '852' }],
  ['853', { type: 'EMAIL', target: 'lin@example.com' }],
])('the code for a number of +%s', (countryCode, channel) => {
  const body = accountCheckBody({ countryCode, mobileNumber: '61110000', email: 'lin@example.com' }, 'REGISTRATION');
  expect(body.otpTokenRequest).toStrictEqual({ action: 'REGISTRATION', ...channel });
});

test.each([
  [false, { email: 'lin@example.com' }, 'the-uid'],
  [false, { email: 'lin@example.com', uid: undefined }, 'lin@example.com'],
  [true, { email: 'lin@example.com' }, 'lin@example.com'],
  [true, { email: '', otpVerify: { countryCode: '86' } }, '+86-61110000'],
  [true, { email: '' }, '+852-61110000'],
])('with go-green %s, %j signs in as %s', (isGoGreen, body, username) => {
  goGreen(isGoGreen);
  expect(credentialsOf({ uid: 'the-uid', mobileNumber: '61110000', ...body }, '852').username).toBe(username);
});
