import { DateUtils } from './date-utils';
import { NullCheck } from './null-check';
import { Validators } from './validators';

test.each([
  // value, isNull, isNullString, isNullArray, isEmpty
  [undefined, true, true, true, true],
  [null, true, true, true, true],
  ['', false, true, false, true],
  ['a', false, false, false, false],
  [[], false, false, true, true],
  [[0], false, false, false, false],
  [{}, false, false, false, true],
  [0, false, false, false, false],
  [4.3, false, false, false, false],
  [false, false, false, false, false],
])('missing and empty: %p', (value, isNull, isNullString, isNullArray, isEmpty) => {
  expect([
    NullCheck.isNull(value),
    NullCheck.isNullString(value),
    NullCheck.isNullArray(value),
    NullCheck.isEmpty(value),
  ]).toEqual([isNull, isNullString, isNullArray, isEmpty]);
});

test('web addresses are absolute and use http or https', () => {
  const texts = [
    'https://shop.example/a b.jpg',
    'HTTP://shop.example',
    '/a.jpg',
    'about:blank',
    'tel:123',
    'https://',
    null,
  ];
  expect(texts.map((text) => NullCheck.isValidURL(text))).toEqual([true, true, false, false, false, false, false]);
});

describe('dates', () => {
  test('dates of the backends are parsed, with and without a colon in the time zone', () => {
    const at = Date.UTC(2026, 2, 5, 2, 30, 0);
    for (const text of ['2026-03-05T10:30:00+0800', '2026-03-05T10:30:00+08:00', '2026-03-05T02:30:00Z']) {
      expect(DateUtils.convertISO8601ToTimestamp(text)).toBe(at);
    }
    expect(DateUtils.convertISO8601ToTimestamp('2026-03-05T02:30:01.500Z') - at).toBe(1500);
    const written = DateUtils.convertDateToYYYYMMDDTHHMMSSZ('2026-03-05T02:30:00Z');
    expect(new Date(written).getTime()).toBe(at);
    expect(DateUtils.convertDateStringToDate(written, 'YYYY-MM-DDTHH:mm:ssZ')?.getTime()).toBe(at);
  });

  test.each([
    ['2026-03-05T12:00:00.000+0000', 'YYYY-MM-DDTHH:mm:ss.SSSZ', 'DD/MM/YYYY', '05/03/2026'],
    ['2026-03-05T12:00:00Z', 'YYYY-MM-DDTHH:mm:ss.SSSZ', 'YYYY/MM/DD', '2026/03/05'],
    ['2026-03-05', 'YYYY-MM-DD', 'MMM YYYY', 'Mar 2026'],
    ['05/03/26', 'DD/MM/YY', 'yyyy MMMM DD', '2026 March 05'],
    ['2026-03-05T12:00:00Z', 'YYYY-MM-DDTHH:mm:ss[Z]', 'HH:mm', '12:00'],
    ['soon', 'YYYY-MM-DD', 'DD/MM/YYYY', ''],
    [undefined, 'YYYY-MM-DD', 'DD/MM/YYYY', ''],
  ])('%s from %s to %s', (text, from, to, expected) => {
    expect(DateUtils.convertDateStringToNewFormat(text, from, to)).toBe(expected);
  });

  test('days left, also on the last day and after it', () => {
    const now = '2026-03-05T12:00:00Z';
    expect(DateUtils.dateDiffWithDays(now, '2026-03-08T11:00:00Z')).toBe(2);
    expect(DateUtils.dateDiffWithDays(now, '2026-03-05T13:00:00Z')).toBe(0);
    expect(DateUtils.dateDiffWithDays(now, '2026-03-05T11:00:00Z')).toBe(-1);
    expect(DateUtils.getDayLeft(now, undefined)).toBeUndefined();
    expect(DateUtils.checkTimeisBetween(now, '2026-03-05T00:00:00Z', now)).toBe(true);
    expect(DateUtils.CompareStartNowEnd({})).toBe(false);
  });

  test('weekdays are translated into Chinese; other texts stay unchanged', () => {
    const { converWeekDayToChinese } = DateUtils;
    expect([
      converWeekDayToChinese('SUN'),
      converWeekDayToChinese('MON', true),
      converWeekDayToChinese('12/05'),
    ]).toEqual(['星期日', '一', '12/05']);
  });
});

test('mobile numbers and e-mail addresses', () => {
  const { phoneNumberValidate, checkEmailValidate } = Validators;
  const phones: [string, string][] = [
    ['+60', '012345678'],
    ['+60', '0123456789'],
    ['+60', '0212345678'],
    ['+886', '0912345678'],
    ['+886', '912345678'],
    ['+852', '1'],
  ];
  expect(phones.map(([prefix, number]) => phoneNumberValidate(prefix, number))).toEqual([
    false,
    true,
    false,
    true,
    false,
    true,
  ]);
  const emails = ['a.b+c@shop.com.hk', `${'a'.repeat(61)}@shop.com`, 'a@shop.c', 'a@b@shop.com', ''];
  expect(emails.map((text) => checkEmailValidate(text))).toEqual([true, false, false, false, false]);
});
