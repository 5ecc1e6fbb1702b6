import { act, renderHook } from '@testing-library/react-native';
import type { TintlyColour } from '@/records/beauty-profile';
import { useCategoryProducts } from './use-category-products';

const mockAnswers: ((isLost?: boolean) => void)[] = [];
jest.mock('../../products/products-provider', () => ({
  createProductsProvider: () => ({
    getProductsWithPlaceholders: ({ codes }: { codes: string[] }) =>
      new Promise((resolve) =>
        mockAnswers.push((isLost) => resolve(codes.map((code) => (isLost ? undefined : { code })))),
      ),
  }),
}));

beforeEach(() => mockAnswers.splice(0));

test('a late response fills only its own category, once, and a colour without products keeps its slot', async () => {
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

test('a category without any product is reloaded when it is selected again', async () => {
  const [work, party] = [[{ productCodes: ['1'] }], [{ productCodes: ['2'] }]];
  const { result, rerender } = renderHook((colours: TintlyColour[]) => useCategoryProducts(colours), {
    initialProps: work,
  });
  await act(async () => mockAnswers[0]?.(true));
  expect([result.current, mockAnswers.length]).toEqual([[undefined], 1]);
  rerender(party);
  rerender(work);
  await act(async () => mockAnswers[2]?.());
  expect(result.current).toEqual([{ code: '1' }]);
});
