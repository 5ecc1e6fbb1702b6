import type { LiveCategory, LiveViewer } from '@/records/live-stream';
import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes as StoreTypes } from '../store/actions';
import { ActionTypes } from './actions';

export interface LiveStreamState {
  loading: boolean;
  error: unknown;
  liveStreamGetFollowUserResponse?: LiveViewer;
  liveStreamGetVideoCatsResponse?: { data?: LiveCategory[] };
}

export const initialState: LiveStreamState = { loading: false, error: null };

export const reducer = createReducer(initialState, {
  ...requestHandlers<LiveStreamState>({
    [ActionTypes.GET_SUB_CLUB]: 'liveStreamGetFollowUserResponse',
    [ActionTypes.GET_VIDEO_CATS]: 'liveStreamGetVideoCatsResponse',
  }),
  // The categories have their names in the language in which they were loaded.
  [StoreTypes.SET_LANGUAGE]: (state) => ({ ...state, liveStreamGetVideoCatsResponse: undefined }),
});
