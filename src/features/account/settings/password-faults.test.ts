import { passwordFaults } from './password-faults';

test.each([
  ['', '', '', ['empty', 'empty', 'empty']],
  ['old', 'abc&efg', 'abc&efg', [undefined, 'digits', undefined]],
  ['old', 'abc&efgh', 'abc&efgh', [undefined, 'format', undefined]],
  ['old', 'abcdefgh', 'Abcdefgh', [undefined, undefined, 'comfirm']],
  ['old', '', 'x', [undefined, 'empty', 'comfirm']],
  ['a&b', 'ab+d fgh', 'ab+d fgh', [undefined, undefined, undefined]],
])('"%s" to "%s" and "%s"', (current, next, confirmation, faults) => {
  const keys = faults.map((fault) => fault && `myAccount_changepw_${fault}_error`);
  expect(Object.values(passwordFaults({ current, next, confirmation }))).toEqual(keys);
});
