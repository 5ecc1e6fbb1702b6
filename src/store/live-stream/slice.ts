import { createReducer } from '../create-reducer';
import { requestHandlers } from '../request-handlers';
import { ActionTypes } from './actions';

export interface LiveStreamState {
  loading: boolean;
  error: unknown;
  /** Who the member is on the live-stream server. */
  liveStreamGetFollowUserResponse?: { hashedId?: string; maskedCustomerName?: string };
  liveStreamGetVideoCatsResponse?: { data?: { cat_id?: string | number; name?: string }[] };
}

export const initialState: LiveStreamState = { loading: false, error: null };

export const reducer = createReducer(
  initialState,
  requestHandlers<LiveStreamState>({
    [ActionTypes.GET_SUB_CLUB]: 'liveStreamGetFollowUserResponse',
    [ActionTypes.GET_VIDEO_CATS]: 'liveStreamGetVideoCatsResponse',
  }),
);
