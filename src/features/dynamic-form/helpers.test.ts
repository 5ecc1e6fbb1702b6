import { inMarket } from '@test/in-market';
import type { FieldConstraint, FormField } from '@/records/form';
import { FormViewHelpers as Helpers } from './helpers';

const required: FieldConstraint = { type: 'required', msgCode: 'R1', message: 'Required' };
const digits: FieldConstraint = { type: 'pattern', msgCode: 'R2', message: 'Digits', parameters: { regex: '^\\d+$' } };
const length: FieldConstraint = { type: 'length', msgCode: 'R3', message: 'Length', parameters: { min: 2, max: 3 } };

beforeEach(() => inMarket('tvyhk'));

test.each<[string, FormField[], value: string | undefined, inputValue: string | undefined]>([
  ['what was entered', [{ inputValue: 'a', defaultValue: 'b' }], 'a', 'a'],
  ['a cleared field', [{ inputValue: '', defaultValue: 'b' }], '', ''],
  ['the default', [{ defaultValue: 'b' }], 'b', undefined],
  ['the last of two fields', [{ inputValue: 'a' }, { inputValue: 'c' }], 'c', 'c'],
  ['no such field', [], undefined, undefined],
])('the value by name: %s', (_, named, value, inputValue) => {
  const form = { steps: [{}, { id: 'two', fields: named.map((field) => ({ name: 'city', ...field })) }] };
  expect(Helpers.getFormValueByFieldName(form, 1, 'city')).toBe(value);
  expect(Helpers.getFormInputValueByFieldName(form, 1, 'city')).toBe(inputValue);
  expect([Helpers.getStepObjByIndex(form, 1)?.id, Helpers.getStepObjByIndex(form, 2)]).toEqual(['two', undefined]);
});

test.each<[string, FormField[] | undefined, boolean | undefined, string | null]>([
  ['no list', undefined, undefined, ''],
  ['no fields', [], true, ''],
  ['an empty required field', [{ constraints: [digits] }, { constraints: [required] }], false, 'Required'],
  ['a mistake in an optional field', [{ constraints: [digits], inputValue: 'a' }], true, null],
  ['a hidden field', [{ constraints: [required], type: 'HIDDEN' }], true, null],
  [
    'a field that another one asks for',
    [
      { name: 'kind', inputValue: 'A' },
      { specialType: 'REQUIRED_CHECK', dependsOnField: 'kind', dependsOnFieldValueIsIn: ['A'] },
    ],
    false,
    '[missing "check_field_valid_message" translation]',
  ],
])('a step with %s', (_, fields, isValid, error) => {
  expect(Helpers.getAllFieldIsFulFillConstraint(fields)).toBe(isValid);
  expect(Helpers.getAllFieldFirstErrorConstraint(fields)).toBe(error);
});

test('the check of a text field gives a code, nothing, or rules to tick off', () => {
  const check = (value: string, ...constraints: FieldConstraint[]) =>
    Helpers.genConstraintResultToConstraints([], value, constraints);
  expect([check('', required, digits), check('a', required, digits), check('1', required, digits)]).toEqual([
    'R1',
    'R2',
    undefined,
  ]);
  expect(check('1', digits, length)).toMatchObject([
    { msgCode: 'R2', isSuccess: true },
    { msgCode: 'R3', isSuccess: false },
  ]);
  expect(Helpers.getErrorMessageFromConstraint(undefined, undefined, [required])).toBe('Required');
  expect(Helpers.getErrorMessageFromConstraint([], '1', [required])).toBeNull();
});

test.each([
  ['follows the recipient, who is the same person', 'true', '91234567'],
  ['stays for another person', 'false', '61234567'],
])('the number of the contact %s', (_, isSame, expected) => {
  const fields = [
    { name: 'mobileNumber', inputValue: '91234567' },
    { name: 'contactMobileNumber', inputValue: '61234567' },
    { name: 'isSameWithRecipient', inputValue: isSame },
  ];
  const aligned = Helpers.alignMobileFieldsValue({ steps: [{ fields }, { fields }] }, 1);
  const contactOf = (step: number) => Helpers.getFormInputValueByFieldName(aligned, step, 'contactMobileNumber');
  expect([contactOf(0), contactOf(1)]).toEqual(['61234567', expected]);
});
