import { act, render, screen } from '@testing-library/react-native';
import type { ProductPage } from '../../page/types';
import { YouMayAlsoLike } from './YouMayAlsoLike';

jest.mock('@/features/product-lists', () => ({ Product: () => null }));

const answered = { hasAllRecommendations: true };
const recommended = { recommendatedProduct: {} };

test.each([
  ['while recommenders answer', {}, {}, 9, false],
  ['no longer than ten seconds', {}, {}, 10, true],
  ['while the recommended products are searched', recommended, answered, 0, false],
  ['until all have answered', recommended, { ...answered, hasRecommendedProducts: true }, 0, true],
  ['where nothing is recommended', {}, answered, 0, true],
])('the grid waits for the rows above it: %s', (_when, data, extras, seconds, isShown) => {
  jest.useFakeTimers();
  const productCrossselling = { products: [{ code: 'BP_1' }] };
  const page = { variant: {}, data: { productCrossselling, ...data }, extras } as unknown as ProductPage;
  render(<YouMayAlsoLike page={page} />);
  act(() => jest.advanceTimersByTime(seconds * 1000));
  expect(screen.queryByRole('heading') !== null).toBe(isShown);
  expect(screen.queryByRole('progressbar') !== null).toBe(!isShown);
  jest.useRealTimers();
});
