import { inMarket } from '@test/in-market';
import type { FormDefinition } from '@/records/form';
import { signInNewMember } from '../steps/new-member';
import { openAccount } from './open-account';

jest.mock('../steps/new-member', () => ({ signInNewMember: jest.fn().mockResolvedValue(undefined) }));
jest.mock('@/features/dynamic-form', () => ({
  ...jest.requireActual('@/features/dynamic-form/helpers'),
  sendEntry: jest.fn().mockResolvedValue({}),
}));

const form = (values: Record<string, string>): FormDefinition => ({
  id: 'mobileRegistrationForm',
  submit: '/submit',
  steps: [
    {
      fields: Object.entries(values).map(([name, inputValue]) => ({
        name,
        type: 'TEXT',
        inputValue,
        dtoFields: [name],
      })),
    },
  ],
});

test.each([
  ['84', '', '912345678'],
  // These digits are a number of Vietnam too.
  ['66', '', '+66812345678'],
  ['+66', '', '+66812345678'],
  ['66', 'lin@example.com', 'lin@example.com'],
])('who joins in Vietnam with a number of +%s and the address "%s" signs in as %s', async (code, email, expected) => {
  inMarket('tvyvn');
  const mobileNumber = code === '84' ? '912345678' : '812345678';
  const details = { mobileNumberCountryCode: code, mobileNumber, email, password: 'Shopping1' };
  expect(await openAccount(form(details), 0, {})).toBe(expected);
  expect(jest.mocked(signInNewMember).mock.lastCall).toEqual([expected, 'Shopping1']);
});
