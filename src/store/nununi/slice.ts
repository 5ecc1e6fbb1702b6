import type { ProductWsDTO } from '@/records/product';
import type { AppAction } from '../create-actions';
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

/** The last page of the outside tag service. */
export interface NununiState {
  loading: boolean;
  error: unknown;
  /** An empty record after a failure, so that the list offers no tags. */
  NununiPageResponse?: {
    result?: { products?: ProductWsDTO[]; suggestionTags?: string[]; tags?: string[]; productsTotal?: number };
  };
  nununiPageInitDone?: boolean;
}

export const initialState: NununiState = { loading: false, error: null };

const done = (state: NununiState) => ({ ...state, loading: false });
const storePage = (state: NununiState, { data }: AppAction) => ({ ...state, loading: false, NununiPageResponse: data });
const dropPage = (state: NununiState, action: AppAction) => ({ ...failure(state, action), NununiPageResponse: {} });

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_PRODUCT_TAGS]: fetching,
  [ActionTypes.POST_NUNUNI_PAGE]: fetching,
  [ActionTypes.POST_CLASSIFY_PRODUCT_TYPE]: fetching,
  [ActionTypes.GET_NUNUNI_PRODUCT]: fetching,
  [ActionTypes.NUNUNI_PAGE_INIT]: fetching,
  [ActionTypes.GET_PRODUCT_TAGS_SUCCESS]: done,
  [ActionTypes.GET_NUNUNI_PRODUCT_SUCCESS]: done,
  [ActionTypes.GET_PRODUCT_TAGS_FAILURE]: failure,
  [ActionTypes.GET_NUNUNI_PRODUCT_FAILURE]: failure,
  [ActionTypes.POST_NUNUNI_PAGE_SUCCESS]: storePage,
  [ActionTypes.POST_CLASSIFY_PRODUCT_TYPE_SUCCESS]: storePage,
  [ActionTypes.POST_NUNUNI_PAGE_FAILURE]: dropPage,
  [ActionTypes.POST_CLASSIFY_PRODUCT_TYPE_FAILURE]: dropPage,
  [ActionTypes.NUNUNI_PAGE_INIT_DONE]: (state, { isDone }) => ({ ...state, nununiPageInitDone: isDone }),
});
