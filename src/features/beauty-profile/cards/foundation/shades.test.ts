import { testShop } from '@test/shop';
import { products } from '../../../../../backend/shop/products';
import { loadShades } from './shades';

let stop: () => void;
beforeAll(async () => {
  stop = await testShop.start();
});
afterAll(() => stop());

test('shades keep their order, and a missing one does not affect the others', async () => {
  await testShop.enter({ member: true });
  const base = products.find(({ kind }) => kind.shades === 'skin');
  const code = base?.variants[2]?.code ?? '';
  const shades = await loadShades({
    best: { productCode: code },
    darker: null,
    lighter: { productCode: '404' },
    baseProductCode: { [code]: base?.code ?? '', 404: base?.code ?? '' },
  });
  expect(shades.map(({ key, product, variant }) => [key, product?.code, variant?.code])).toEqual([
    ['best', base?.code, code],
    ['darker', undefined, undefined],
    ['lighter', base?.code, undefined],
  ]);
}, 30_000);
