import { products } from './products';

/** "3 x 80pcs" is 240 of them. Sizes of nappies and pads say nothing about the content. */
function contentOf(size = ''): number {
  const [, times = '1', count = ''] = /^(?:(\d+) x )?(\d+) ?[a-z]+$/.exec(size) ?? [];
  return Number(times) * Number(count);
}

test('a larger pack costs more, but less per unit of content', () => {
  const isFair = products.flatMap(({ code, variants }) =>
    variants.slice(1).map((variant, at) => {
      const smaller = variants[at] ?? variant;
      const factor = contentOf(variant.size) / contentOf(smaller.size);
      const times = variant.price / smaller.price;
      return { code, size: variant.size, isFair: factor > 0 ? times > 1 && times < factor : times === 1 };
    }),
  );
  expect(isFair.filter((one) => !one.isFair)).toEqual([]);
});
