import type { ProductWsDTO } from '@/records/product';
import { attributeRows } from './attribute-rows';

const having = (values: Record<string, string>) => ({
  features: Object.entries(values).map(([name, value]) => ({ name, featureValues: [{ value }] })),
});
const product = (...all: Record<string, string>[]): ProductWsDTO => ({ classifications: all.map(having) });

const regional = product({ ovraStorage: 'a', ovraPackSize: 'b', ovraUses: 'c', ovraInformativeText2: 'd' });
const four = { ovraNatural: 'true', ovraOilFree: 'TRUE', ovraParabenFree: 'false', ovraTestedOnAnimails: 'false' };

test.each<[string, ProductWsDTO, string, string[]]>([
  ['Hong Kong', regional, 'tvyhk', ['ovraUses', 'ovraPackSize']],
  ['elsewhere', regional, 'tvysg', ['ovraInformativeText2', 'ovraUses', 'ovraStorage']],
  ['four badges have no heading, and only "true" counts', product(four), 'tvysg', ['ovraNatural']],
  [
    'five badges',
    product({ ...four, ovraAllergenFree: 'true' }),
    'tvysg',
    ['suitable', 'ovraNatural', 'ovraAllergenFree'],
  ],
  ['only the first classification', product({ unknown: 'a' }, { ovraUses: 'b' }), 'tvysg', []],
  [
    'a pharmacy product',
    { ...product({ ovraSPF: '50', ovraUses: '' }), pharmacy: true },
    'tvysg',
    ['pharmacy', 'ovraSPF'],
  ],
])('attributes: %s', (_, record, market, names) => {
  expect(attributeRows(record, market).map(({ name }) => name)).toEqual(names);
});
