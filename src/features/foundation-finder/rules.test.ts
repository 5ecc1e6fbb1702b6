import { Dialogs } from '@/alerts/dialogs';
import { I18n } from '@/config/language/i18n';
import type { FoundationFinderQuestion } from '@/records/foundation-finder';
import { inFinderFolder } from './addresses';
import { currentCampaign } from './landing/campaign';
import { choose, hasValidAnswer, idPairsOf, tipFor } from './questions/answers';
import { FoundationFinderResultHelper as Helper, tagText } from './result/result-helper';
import { isUnsupportedSystem, readScan, simulatesScan } from './scan/scan-rules';
import { knownShade } from './suggestion';

test('the first active campaign is used', () => {
  const until = (id: number, endDate?: string) => ({ campaign: { id, startDate: '2024-01-01 00:00:00', endDate } });
  const list = [
    until(1, '2024-02-01 00:00:00'),
    until(2),
    until(3, '2025-01-01 00:00:00'),
    until(4, '2026-01-01 00:00:00'),
  ];
  expect(currentCampaign(list, new Date(2024, 5, 1))?.campaign.id).toBe(3);
  expect(currentCampaign(list, new Date(2023, 5, 1))).toBeUndefined();
});

describe('the scan', () => {
  const scanned = (filename: string, imageurl?: string) =>
    JSON.stringify({ status: 'SCANNED', data: { filename, imageurl } });

  test.each([
    ['{"status":"SCANNING"}', 'SCANNING'],
    ['{"status":"UNLOAD"}', 'UNLOAD'],
    ['{"status":"PROCESSING"}', undefined],
    ['no JSON', undefined],
    ['null', undefined],
    [scanned('', 'a.jpg'), undefined],
    [scanned('a'), undefined],
    [scanned('a', 'a.jpg'), { image_key: 'a', avater_url: inFinderFolder('a.jpg') }],
    [scanned('a', 'https://example.com/a'), { image_key: 'a', avater_url: 'https://example.com/a' }],
  ])('reads %s', (text, expected) => expect(readScan(text)).toEqual(expected));

  test('is rejected up to iOS 14.0, and simulated on emulators and the test phones of test builds', () => {
    expect(['13.7', '14.0.1', '14.1', '17'].map((version) => isUnsupportedSystem('ios', version))).toEqual([
      true,
      true,
      false,
      false,
    ]);
    expect(isUnsupportedSystem('android', '12')).toBe(false);
    const phone = { isEmulator: false, name: 'auto-test 3' };
    expect((['uat', 'prod'] as const).map((stage) => simulatesScan(phone, stage))).toEqual([true, false]);
  });
});

describe('the answers', () => {
  const answerList = [['a'], undefined, ['b', 'c']].map((bottomBarMessage, id) => ({
    id,
    key: '',
    title: '',
    bottomBarMessage,
  }));
  const single: FoundationFinderQuestion = { key: '', type: '', title: '', answerList };
  const several = { ...single, isMandatory: true, answerLowerLimit: 2, answerUpperLimit: 2 };

  test.each([
    [single, [0, 2, 2], [2]],
    [several, [2, 0, 1], [2, 0]],
    [several, [2, 0, 2, 1], [0, 1]],
  ])('follow the presses (%#)', (question, presses, expected) => {
    expect(presses.reduce<readonly number[]>((all, one) => choose(question, all, one), [])).toEqual(expected);
  });

  test('enable the next step, show tips, and are sent in the order of selection', () => {
    expect([hasValidAnswer(single, []), hasValidAnswer(several, [0]), hasValidAnswer(several, [0, 1])]).toEqual([
      true,
      false,
      true,
    ]);
    expect([tipFor(several, [0, 2], 0), tipFor(several, [0, 2], 0.99), tipFor(several, [1], 0)]).toEqual([
      'a',
      'c',
      undefined,
    ]);
    expect(idPairsOf([single, several], { 1: [2, 0] })).toEqual([
      { question_id: 1, answer_id: 2 },
      { question_id: 1, answer_id: 0 },
    ]);
  });
});

describe('the result', () => {
  test('is saved with `lighter`, null for a missing shade, and is not mutated', () => {
    const results = { status: 1000, light: { title: 'A', tags: ['X'] }, best: { title: 'B' }, darker: {} };
    const before = JSON.stringify(results);
    const lighter = { title: 'A', tags: ['X'], attributes: ['X'], product_name: 'A' };
    const best = { title: 'B', product_name: 'B' };
    expect(Helper.convertPayload(results, 7)).toStrictEqual({
      status: 1000,
      light: lighter,
      lighter,
      best,
      darker: null,
      campaignId: 7,
    });
    expect(JSON.stringify(results)).toBe(before);
    expect(Helper.convertPayload({ light: {} }, 0)).toMatchObject({ light: {}, lighter: null, best: null });
  });

  test('is not saved when it is missing, and the shopper is told', () => {
    const tell = jest.spyOn(Dialogs, 'showApiError').mockImplementation();
    expect(Helper.convertPayload(null, 7)).toBeUndefined();
    expect(tell).toHaveBeenCalledWith(I18n.translate('foundation_no_result_error'));
  });

  test('returns numbers for codes, and readable tags', () => {
    expect(knownShade({ brandCode: '12', product_code: 'BP_1' })).toEqual({
      brandCode: 12,
      productCode: 0,
      hexcolor: '',
    });
    expect(tagText('SPF50 PA+++ oIL')).toBe('Spf50 Pa+++ oil');
  });

  test.each(['MEI@EXAMPLE.COM', 'a.b@[999.1.1.1]', '"a b"@x-y.co'])('is mailed to %s', (address) => {
    expect(Helper.validateEmail(address)).toBe(true);
  });
  test.each(['a@b', 'a@b.c', 'a@b.c0m', '.a@b.co', 'a..b@b.co', 'a b@b.co', 'a@b_c.co'])(
    'is not mailed to %s',
    (address) => {
      expect(Helper.validateEmail(address)).toBe(false);
    },
  );
});
