import type { ConcernLanguage } from '@/records/skin-analysis';
import { similarConcerns } from './similar-concerns';

const chosen = (...texts: string[]) => texts.map((text) => ({ id: text, type: 'SKIN_CONCERN', text, image: text }));
const bought = (...counts: number[]) => counts.map((customer_count, at) => ({ concern_type_id: at, customer_count }));
const records = [
  {
    concern_en: 'Fine_Line',
    concern_zh_hk: '細紋',
    concern_zh_cn: '细纹',
    concern_th: 'ริ้วรอย',
    product_type: bought(3, 9, 9),
  },
  ...['Wrinkle', 'Pores', 'Acne'].map((concern_en) => ({ concern_en, product_type: bought(1) })),
  { concern_en: 'Radiance', product_type: [] },
];

test.each<[ConcernLanguage, string[], string[]]>([
  ['en', ['Radiance', 'Pores', 'Fine Lines', 'Dryness', 'Wrinkles', 'Acne'], ['Pores', 'Fine_Line', 'Wrinkle']],
  ['zh_hk', ['細紋', 'Pores'], ['Fine_Line']],
  ['zh_cn', ['細紋'], []],
  ['th', ['สิว', 'ริ้วรอย'], ['Fine_Line']],
])('in %s, %j finds %j', (script, texts, names) => {
  expect(similarConcerns(chosen(...texts), records, script).map(({ record }) => record.concern_en)).toEqual(names);
});

test('a row shows the member’s picture and the first of the most bought types', () => {
  expect(similarConcerns(chosen('Fine Lines'), records, 'en')).toMatchObject([
    { record: { image: 'Fine Lines' }, favourite: { concern_type_id: 1 } },
  ]);
});
