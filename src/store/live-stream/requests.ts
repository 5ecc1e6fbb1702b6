import type { LiveCategory, LiveHost, LiveShopItem, LiveVideo, LiveViewer } from '@/records/live-stream';
import type { Callbacks } from '../request-types';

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
};
