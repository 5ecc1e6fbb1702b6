import type { PageComponentVO } from '@/records/page-component';
import { createReducer } from '../create-reducer';
import { ActionTypes } from './actions';

export interface PageComponentState {
  /** The parts of the page that was loaded last. */
  componentList?: PageComponentVO[];
  heroBanner: PageComponentVO[];
  slotBanner: PageComponentVO[];
}

export const initialState: PageComponentState = { componentList: [], heroBanner: [], slotBanner: [] };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_PAGE_COMPONENT_LIST_SUCCESS]: (state, { data }) => ({
    ...state,
    componentList: data?.data?.[0]?.pageComponentVOList,
  }),
});
