import { createActions, triplet } from '../create-actions';
import type { LiveStreamRequests } from './requests';

const request = ['payload', 'onSuccess', 'onError'] as const;

export const { ActionTypes, Actions: LiveStreamActions } = createActions({
  ...triplet('getVideoList', ['orderBy', 'types', 'page', 'vidPlugin', 'catId', 'onSuccess', 'onError']),
  ...triplet('getVideoInfo', ['token', 'vid_id', 'onSuccess', 'onError']),
  ...triplet('getWatchTime', ['vid_id']),
  ...triplet('getIsFollowUser', ['token', 'types', 'follow_id']),
  ...triplet('getFollowUser', request),
  ...triplet('getSubClub', request),
  ...triplet('checkLiveByItem', request),
  ...triplet('vidComments', request),
  ...triplet('reportView', request),
  ...triplet('getFollower', request),
  ...triplet('appFollowUser', request),
  ...triplet('getLiveInfo', request),
  ...triplet('getVideoCats', request),
  ...triplet('getLiveHost', request),
  ...triplet('getVidShopItem', request),
  ...triplet('putLiveStreamCloseAPI', request),
  // Its callbacks travel inside the payload.
  ...triplet('getCheckoutLiveStreamProduct', ['payload']),
}).typed<LiveStreamRequests>();
