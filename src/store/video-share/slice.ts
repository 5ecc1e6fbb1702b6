/*
 * Keeps the list of shared videos, together with the loading flag and the error of the request
 * that fetches it.
 */
import { createReducer, failure, fetching } from '../create-reducer';
import { ActionTypes } from './actions';

export interface SharedVideo {
  id?: string | number;
  url?: string;
  title?: string;
  productCodes?: string;
}

export interface VideoShareState {
  loading: boolean;
  error: unknown;
  /**
   * Missing until the first success, and again after an answer without `data`, so readers must
   * allow for that.
   */
  videoShareList?: SharedVideo[];
}

export const initialState: VideoShareState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  [ActionTypes.GET_VIDEO_SHARE_LIST]: fetching,
  // The list lies one level down, in `payload.data`; a missing payload gives undefined instead of
  // throwing.
  [ActionTypes.GET_VIDEO_SHARE_LIST_SUCCESS]: (state, { payload }) => ({
    ...state,
    loading: false,
    videoShareList: payload?.data,
  }),
  [ActionTypes.GET_VIDEO_SHARE_LIST_FAILURE]: failure,
});
