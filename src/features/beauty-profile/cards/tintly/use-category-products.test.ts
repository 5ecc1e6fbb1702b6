import { act, renderHook } from '@testing-library/react-native';
import type { TintlyColour } from '@/records/beauty-profile';
import { useCategoryProducts } from './use-category-products';

const mockAnswers: (() => void)[] = [];
jest.mock('../../products/products-provider', () => ({
  createProductsProvider: () => ({
    getProductsWithPlaceholders: ({ codes }: { codes: string[] }) =>
      new Promise((resolve) => mockAnswers.push(() => resolve(codes.map((code) => ({ code }))))),
  }),
}));

test('a late answer fills only its own category, once, and a colour without products keeps its slot', async () => {
  const work = [{ productCodes: [] }, { productCodes: ['1', '2'] }];
  const { result, rerender } = renderHook((colours: TintlyColour[]) => useCategoryProducts(colours), {
    initialProps: work,
  });
  rerender([{ productCodes: ['3'] }]);
  await act(async () => mockAnswers[0]?.());
  expect(result.current).toBeUndefined();
  await act(async () => mockAnswers[1]?.());
  expect(result.current).toEqual([{ code: '3' }]);
  rerender(work);
  expect([result.current, mockAnswers.length]).toEqual([[undefined, { code: '1' }], 2]);
});
