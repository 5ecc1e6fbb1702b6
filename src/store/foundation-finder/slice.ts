import type { FinderResults } from '@/records/foundation-finder';
import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

/** The fields are spelt as their readers spell them. */
export interface FoundationFinderState {
  action: string;
  /** The saved result, which a later visit updates by its id. */
  foudationResultData?: { resultId?: string };
  /** The shades that were suggested last; null when that failed. */
  foudationData?: FinderResults | null;
}

export const initialState: FoundationFinderState = { action: '' };

export const reducer = createReducer(initialState, {
  [ActionTypes.POST_FOUDATION_RESULT_SAVE_SUCCESS]: (state, { type, payload }) => ({
    ...state,
    action: type,
    foudationResultData: payload?.data,
  }),
  [ActionTypes.POST_FOUNDATION_FINDER_MOBILE_SUGGESTION_SUCCESS]: (state, { type, payload }) => ({
    ...state,
    action: type,
    foudationData: payload,
  }),
  [ActionTypes.POST_FOUNDATION_FINDER_MOBILE_SUGGESTION_FAILURE]: (state, { type }) => ({
    ...state,
    action: type,
    foudationData: null,
  }),
});
