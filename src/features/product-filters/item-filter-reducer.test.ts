/*
 * Takes one state through saving, clearing and restoring, each step building on an earlier result.
 */
import { INITIAL_STATE, ItemFilterActions, reducer } from './item-filter-reducer';

test('a saved filter is set aside and restored', () => {
  const kept = reducer(INITIAL_STATE, ItemFilterActions.setCacheAndUseThis('serums', { itemBrands: ['Acme'] }));
  expect([kept.curCacheKey, kept.itemBrands, kept.itemSizes]).toEqual(['serums', ['Acme'], []]);
  const cleared = reducer(kept, ItemFilterActions.clearCurrFilter());
  expect([cleared.curCacheKey, cleared.itemBrands]).toEqual(['', []]);
  expect(reducer(cleared, ItemFilterActions.useFilter('serums'))).toEqual(kept);
  // `limitDisplay` is not a field of the filter, so the very same object must come back.
  expect(reducer(kept, ItemFilterActions.updateFilter('limitDisplay', 3))).toBe(kept);
});
