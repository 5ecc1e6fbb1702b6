import { DateUtils } from './date-utils';
import { Loadable } from './loadable';
import { NullCheck } from './null-check';
import { PromiseUtils } from './promise-utils';
import { Err, nullableToResult, Ok, type Result, undefinableToResult } from './result';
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

  test.each([
    ['convertDateToDDMMMYYYY', '05 Mar 2026'],
    ['convertDateToDDMMYYYY', '05/03/2026'],
    ['convertDateToDDMMYYYY_HHMM', '05/03/2026 09:07'],
    ['convertDateToYYYYMMDD', '2026/03/05'],
    ['convertDateToYYYYMMDD_HHMMSS', '2026/03/05 09:07:08'],
    ['convertDateToChineseYYYYMMDD', '2026年3月5日'],
    ['ISOtoNormal', '05/03/2026'],
  ] as const)('%s', (name, expected) => {
    expect(DateUtils[name]('2026-03-05T09:07:08')).toBe(expected);
    expect([DateUtils[name](undefined), DateUtils[name]('soon')]).toEqual(['', '']);
  });

  test('a time stamp is written as a text that is read again', () => {
    const format = 'YYYY-MM-DDTHH:mm:ss.SSSZ';
    for (const at of [0, 1772678400123]) {
      const text = DateUtils.convertTimeStampToDate(at);
      expect(text).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}[+-]\d\d:\d\d$/);
      expect(DateUtils.convertDateStringToDate(text, format)?.getTime()).toBe(at);
    }
    expect(DateUtils.convertTimeStampToDate('')).toBe('');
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

test.each<[string, Result<number | null, unknown>, unknown[]]>([
  ['a value', nullableToResult(2), [true, 2, 3, 'ok 2', 2]],
  ['null where it is missing', nullableToResult<number>(null), [false, undefined, undefined, [undefined], 7]],
  ['null where it is a value', undefinableToResult<number | null>(null), [true, null, 1, 'ok null', null]],
  ['nothing', undefinableToResult<number>(undefined), [false, undefined, undefined, [undefined], 7]],
  ['an error', Err('lost'), [false, 'lost', 'lost', ['lost'], 7]],
])('result of %s', (_, result, expected) => {
  const more = result.map((value) => Number(value) + 1);
  expect(result.flatMap((value) => Ok(Number(value) + 1)).get()).toBe(more.get());
  const text = result.match({ ok: (value) => `ok ${value}`, err: (error) => [error] });
  expect([result.isOk(), result.get(), more.get(), text, result.getOrElse(() => 7)]).toEqual(expected);
  expect(result.isErr()).toBe(!result.isOk());
  if (result.isOk()) expect(result.unwrap()).toBe(result.get());
  else expect(() => result.unwrap()).toThrow();
});

test('operations side by side are settled in their order', async () => {
  const late = PromiseUtils.delay(5).then(() => 1);
  const [number, failed, text] = await PromiseUtils.allSettled([late, Promise.reject('no'), Promise.resolve('yes')]);
  expect([number.unwrap().toFixed(1), failed.get(), text.unwrap().toUpperCase()]).toEqual(['1.0', 'no', 'YES']);
  expect([number, failed, text].map((outcome) => outcome.isOk())).toEqual([true, false, true]);
  expect(await PromiseUtils.allSettled([])).toEqual([]);
});

/** Thrown texts, which have no error around them. */
function outcome<T>(read: () => T): T | { thrown: unknown } {
  try {
    return read();
  } catch (thrown) {
    return { thrown };
  }
}

test.each<[Loadable<number, string>, Record<string, unknown>]>([
  [
    new Loadable.Loading(),
    {
      match: 'loading',
      orNull: null,
      unwrap: { thrown: 'Loadable::unwrap was called when it was Loading!' },
      unwrapError: { thrown: 'Loadable::unwrapError was called when it was Loading!' },
      is: [true, false, false],
    },
  ],
  [
    new Loadable.Ready(5),
    {
      match: 'ready 5',
      orNull: 5,
      unwrap: 5,
      unwrapError: { thrown: 'Loadable::unwrapError was called when it was Ready!' },
      is: [false, true, false],
    },
  ],
  [
    new Loadable.Error('lost'),
    {
      match: 'error lost',
      orNull: null,
      unwrap: { thrown: 'Loadable::unwrap was called when it was Error!' },
      unwrapError: 'lost',
      is: [false, false, true],
    },
  ],
])('data in the state %p', (data, expected) => {
  const handlers = {
    loading: () => 'loading',
    ready: (value: number) => `ready ${value}`,
    error: (error: string) => `error ${error}`,
  };
  expect({
    match: data.match(handlers),
    orNull: data.getOrNull(),
    unwrap: outcome(() => data.unwrap()),
    unwrapError: outcome(() => data.unwrapError()),
    is: [data.isLoading(), data.isReady(), data.isError()],
  }).toEqual(expected);
  expect(data.matchOrElse({ ...handlers, orElse: () => 'else' })).toBe(expected.match);
  expect(data.matchOrElse({ orElse: () => 'else' })).toBe('else');
  expect(data.getOrElse(() => 'else')).toBe(expected.orNull ?? 'else');
  expect(data.getOrUndefined()).toBe(expected.orNull ?? undefined);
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
