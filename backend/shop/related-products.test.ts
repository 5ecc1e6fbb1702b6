import { products } from './products';
import { forAnybody, places, relatedProducts } from './related-products';

test("a page's strips have something to show, and none repeats another", () => {
  for (const product of products) {
    const strips = [...Object.values(relatedProducts(product)), forAnybody(places.browsing)];
    const shown = [product, ...strips.flat()].map(({ code }) => code);
    expect({ of: product.code, isEmpty: strips.some(({ length }) => length === 0) }).toEqual({
      of: product.code,
      isEmpty: false,
    });
    // The shopper may have browsed this very product.
    expect(shown.length - new Set(shown).size).toBe(Number(forAnybody(places.browsing).includes(product)));
  }
});
