import { recordingStore } from '@test/recording-store';
import { BeautyProfileHelper as Helper } from './beauty-profile-helper';

const entry = (category: string, messageCode: string, message: string) => ({ category, messageCode, message });
const scored = (...scores: (string | number)[]) =>
  scores.map((percentScore, at) => ({ concernCode: `c${at}`, percentScore }));

beforeEach(() => {
  const appMsgList = [
    entry('GLOWSCAN_OVERALL', 'PAGE_TITLE', 'Overall'),
    entry('GLOWSCAN_OVERALL', 'STRENGTH_DESCRIPTION', 'What goes well'),
    entry('GLOWSCAN_OVERALL', 'STRENGTH_LARGEPORES', 'Fine pores'),
    ...['STRENGTH', 'NORMAL', 'PRIORITY'].map((band) => entry('GLOWSCAN_OVERALL', `SKIN_${band}`, band)),
    entry('OTHER', 'CONCERN_FLAG_LARGEPORES', 'Of another category'),
    entry('GLOWSCAN_PRESCRIPTION', 'CONCERN_FLAG_LARGEPORES', 'Pores'),
    entry('GLOWSCAN_PRESCRIPTION', 'CONCERN_RANGE_GOOD', '良好'),
    entry('GLOWSCAN_TITLE_LABEL', 'skin_age', 'Skin age'),
    { ...entry('GLOWSCAN_PRESCRIPTION', 'ROUTINE_HEADER', 'For {priority1}'), heading: 'Your routine' },
  ];
  recordingStore({ app: { appMsgList } });
});

test.each([
  ['finelines', 'FINE_LINES', 'finelines', 0],
  ['fineline', 'FINE_LINES', '', -1],
  ['acne_pore', 'PORES', 'pores', 3],
  ['acne', 'ACNE', 'acne', 'acne'],
  [undefined, '', '', -1],
])(
  'the concern %s is promoted as "%s", reported as "%s" and marked by picture %s',
  (concernCode, type, event, image) => {
    expect(Helper.getProductPromotionType({ concernCode })).toBe(type);
    expect(Helper.getAnalysisEventName(concernCode)).toBe(event);
    expect(Helper.getImageIndex({ concernCode })).toBe(image);
  },
);

test('a concern has the text of its category, otherwise its code; an unknown one matches nothing', () => {
  expect(['pores', 'acne', 'redness'].map(Helper.getFindOutStrengthMessage)).toEqual(['Fine pores', 'acne', 'redness']);
  expect(Helper.getAnalysisTabLabels([{ concernCode: 'pores' }, { concernCode: '' }, { concernCode: 'acne' }])).toEqual(
    [
      { key: 'overall', title: 'Overall' },
      { key: 'pores', title: 'Pores' },
      { key: 'acne', title: 'acne' },
    ],
  );
});

test('titles are found by their code, and entries by a part of it', () => {
  expect(['skin_age', 'ROUTINE_HEADER'].map(Helper.getTitleLabel)).toEqual(['Skin age', '']);
  expect(['ROUTINE_HEADER', 'OTHER'].map(Helper.getRoutineTitle)).toEqual(['Your routine', '']);
  expect(['ROUTINE_HEADER', 'OTHER'].map(Helper.getRoutineSubtitle)).toEqual(['For {priority1}', '']);
  const labels = (pattern: RegExp, key: string) =>
    Helper.getContentsByConcernCode('GLOWSCAN_PRESCRIPTION', pattern, key).map(({ message }) => message);
  expect([labels(/^CONCERN_/, 'flaglarge'), labels(/^CONCERN_/g, 'range'), labels(/^TIP/, 'pores')]).toEqual([
    ['Pores'],
    ['良好'],
    [],
  ]);
});

test('scores are divided at 5 and at 7, and equal ones keep their order', () => {
  const concerns = scored('5', 7, 'none', '5.01', 5, '8 points', 2);
  const codes = (list: { concernCode?: string }[]) => list.map(({ concernCode }) => concernCode).join(' ');
  expect(codes(Helper.getFindOutStrengthData(concerns))).toBe('c5 c1 c3');
  expect(codes(Helper.getPrioritiesData(concerns))).toBe('c6 c0 c4');
  expect(concerns.map(Helper.getStrengthTitleLabel).join(' ')).toBe(
    'PRIORITY NORMAL NORMAL NORMAL PRIORITY STRENGTH PRIORITY',
  );
});

test('the polygon lowers scores up to 7, closes at its first point and skips a vertex without a score', () => {
  const vertices = [
    [50, 0],
    [100, 50],
    [0, 50],
  ] as const;
  expect(Helper.getPolygonCoordinate([50, 50], vertices, scored(10, 5))).toBe('M50 0 75 58 50 0');
  expect(Helper.getPolygonCoordinate([50, 50], vertices, undefined)).toBe('M');
});

test('a marker stays on its track, and the bar is filled up to the score', () => {
  expect([undefined, '2.5', 10, 12].map(Helper.getScoreVolumePosition)).toEqual(['0%', '25%', '100%', '100%']);
  expect([0, 5, 10].map((score) => Helper.getScoreElementPosition(score, '10', 100, 300))).toEqual([0, 100, 200]);
});

test('a routine lists its products in the order of the steps, without gaps', () => {
  const step = (sku: string) => ({ detail: { sku } });
  const night = { moisturize: step('3'), tone: step(''), cleanse: step('2') };
  expect(Helper.getProductList([{ cleanse: step('1') }, night], false)).toBe('BP_2,BP_3');
  expect(Helper.getProductList([night], true)).toBe('');
});

test('an entry of the history is converted to a result, whatever the language of its levels', () => {
  const item = { lastUpdated: '01/02/2026', overallScore: 70, calculatedAge: 31 };
  expect(
    Helper.analysisOfHistoryItem({
      ...item,
      Pores: { level: '良好', score: 72 },
      Acne: { level: 'normal', score: 58 },
      Radiance: { level: 'good', score: null },
    }),
  ).toEqual({
    isPast: true,
    overallScore: 70,
    calculatedAge: 31,
    concerns: [
      { concernCode: 'pores', concernRangeCode: 'CONCERN_RANGE_GOOD', percentScore: 7.2 },
      { concernCode: 'acne', concernRangeCode: 'CONCERN_RANGE_NORMAL', percentScore: 5.8 },
      { concernCode: 'radiance', concernRangeCode: 'CONCERN_RANGE_GOOD', percentScore: undefined },
    ],
  });
});
