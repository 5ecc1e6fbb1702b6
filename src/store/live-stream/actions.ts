import type {
  BagStream,
  LiveCategory,
  LiveHost,
  LiveShopItem,
  LiveVideo,
  LiveViewer,
  ProductStream,
} from '@/records/live-stream';
import { createActions, triplet } from '../create-actions';
import type { Callbacks, Failed } from '../request-types';

type Value = string | number;
type WithStatus<Fields = unknown> = { status?: boolean } & Fields;

export type LiveStreamRequests = {
  getVideoList: [
    orderBy: Value,
    types: Value,
    page: Value,
    vidPlugin: Value,
    catId: Value,
    ...Callbacks<{ mediaLists?: LiveVideo[] }>,
  ];
  getVideoInfo: [token: string, vid_id: string, ...Callbacks<WithStatus<{ data?: LiveVideo }>>];
  getVideoCats: [payload: Record<string, never>, ...Callbacks<{ data?: LiveCategory[] }>];
  getSubClub: [payload: { type: string }, ...Callbacks<LiveViewer>];
  getVidShopItem: [
    payload: { vid_id: string; vid_plugin?: string },
    ...Callbacks<WithStatus<{ items?: LiveShopItem[] }>>,
  ];
  getFollower: [payload: { userhashcode?: string; page?: Value; cat_id: Value }, ...Callbacks<{ data?: LiveVideo[] }>];
  getLiveHost: [payload: { follow_id: string; userhashcode?: string }, ...Callbacks<LiveHost>];
  /** Follows a host, or with the type "delete" no longer does. `token` is the member's hash. */
  getFollowUser: [payload: { type: string; follow_id: string; token?: string }, ...Callbacks<WithStatus>];
  /** Answers with videos for the type "video", and with hosts for "livehost". */
  getLiveInfo: [
    payload: { query: string; type: 'video' | 'livehost'; page?: Value; cat_id?: Value },
    ...Callbacks<{ data?: unknown[] }>,
  ];
  getWatchTime: [vid_id: string];
  getIsFollowUser: [token: string, types: string, follow_id: string];
  checkLiveByItem: [payload: { item_id: string }, ...Callbacks<ProductStream>];
  vidComments: [payload: { type: string; vid_id: string }, ...Callbacks<unknown>];
  reportView: [payload: { report_body: string; report_id: Value; vid_id: string }, ...Callbacks<unknown>];
  appFollowUser: [payload: { page?: Value; userhashcode?: string; vid_id?: string }, ...Callbacks<unknown>];
  putLiveStreamCloseAPI: [payload: { liveStreamData: unknown }, ...Callbacks<unknown>];
  /** A query answers with the streams that the products came from. */
  getCheckoutLiveStreamProduct: [
    bag: BagRequest & { onSuccess?: (answer: BagStream[] | { status?: boolean }) => void; onFailure?: Failed },
  ];
};

/** About the products that were added to the bag from a stream: 'query', 'insert' or 'update' reads its own fields. */
export interface BagRequest {
  type: string;
  /** Ignored: the request names the current bag. */
  tolvary_cart_id?: string;
  videoId?: string;
  userhashcode?: string;
  order_num?: string;
  item_id?: string;
  vid_id?: string;
  amt?: Value;
  entertime?: Value;
  vid_status?: Value;
}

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
