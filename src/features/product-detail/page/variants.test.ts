import type { ProductWsDTO } from '@/records/product';
import type { ProductPage } from './types';
import { choicesOf } from './variants';

test('a colour without a name still has its colour, and a size without a text is left out', () => {
  const choices = (ovraVariantType: string, ...options: Record<string, string>[]) => {
    const variantOptions = options.map((option, at) => ({
      code: String(at),
      variantOptionQualifiers: Object.entries(option).map(([qualifier, value]) => ({ qualifier, value })),
    }));
    const product: ProductWsDTO = { ovraVariantType, variantOptions };
    return choicesOf({ product, variant: product } as ProductPage).map(({ name, colour }) => [name, colour]);
  };
  const rose = { ovraColorHexCode: 'c66', ovraColorDescription: 'Rose' };
  expect(choices('ColorVariant', rose, { ovraColorHexCode: '#fff' })).toEqual([
    ['Rose', '#c66'],
    ['', '#fff'],
  ]);
  expect(choices('SizeVariant', { ovraVariantSize: '50ml', order: '1' }, { order: '2' })).toEqual([
    ['50ml', undefined],
  ]);
});
