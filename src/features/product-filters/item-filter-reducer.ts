import { createActions } from '@/store/create-actions';
import { createReducer } from '@/store/create-reducer';

/** The choices of one list's filter. */
export interface FilterRecord {
  itemCategories: unknown[];
  itemBrands: unknown[];
  itemOffers: unknown[];
  itemOrigins: unknown[];
  itemColors: unknown[];
  itemSizes: unknown[];
  itemScores: unknown[];
  priceRange: Record<string, unknown>;
}

export interface ItemFilterState extends FilterRecord {
  /** Filters by the key of their list. */
  cache: Record<string, Partial<FilterRecord>>;
  /** The list whose filter is active; empty for none. */
  curCacheKey: string;
}

export const { ActionTypes: ItemFilterTypes, Actions: ItemFilterActions } = createActions({
  setCacheAndUseThis: ['belong', 'data'],
  clearCurrFilter: ['belong'],
  useFilter: ['belong'],
  updateFilter: ['belong', 'data'],
});

const nothing: FilterRecord = {
  itemCategories: [],
  itemBrands: [],
  itemOffers: [],
  itemOrigins: [],
  itemColors: [],
  itemSizes: [],
  itemScores: [],
  priceRange: {},
};

/** The eight fields and no others; missing ones are empty. */
const complete = (filter: Partial<FilterRecord> = {}): FilterRecord => {
  const entries = Object.entries(nothing).map(([field, empty]) => [
    field,
    filter[field as keyof FilterRecord] || empty,
  ]);
  return Object.fromEntries(entries);
};

export const INITIAL_STATE: ItemFilterState = { cache: {}, curCacheKey: '', ...nothing };

/** Filters that are stored by list, to return to. */
export const reducer = createReducer(INITIAL_STATE, {
  [ItemFilterTypes.CLEAR_CURR_FILTER]: (state) => ({ ...state, curCacheKey: '', ...nothing }),
  [ItemFilterTypes.SET_CACHE_AND_USE_THIS]: (state, { belong, data }) => ({
    cache: { ...state.cache, [belong]: data },
    curCacheKey: belong,
    ...complete(data),
  }),
  [ItemFilterTypes.USE_FILTER]: (state, { belong }) => ({
    ...state,
    curCacheKey: belong,
    ...complete(state.cache[belong]),
  }),
  [ItemFilterTypes.UPDATE_FILTER]: (state, { belong, data }) =>
    Object.hasOwn(nothing, belong) ? { ...state, [belong]: data } : state,
});
