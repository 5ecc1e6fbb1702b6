import { buildSettings } from '@/config/build/build-settings';
import { I18n } from '@/config/language/i18n';
import { ApiEndpoints } from '@/network/api-endpoints';
import type { EndpointRecord } from '@/network/endpoint-record';
import { TokenCrypto } from '@/session/token-crypto';
import type { BagRequest } from '@/store/live-stream/actions';
import { LiveStreamActions } from '@/store/live-stream/actions';
import type { FieldsOf } from '@/store/request-types';
import { type CallRequest, defineCalls } from '../engine/define-calls';
import { formText } from '../engine/form-text';
import type { Run } from '../engine/run';
import { type Creator, callback, dispatch } from '../engine/steps';

type Fields = Parameters<typeof formText>[0];

/** A form for the live-stream server. */
const form = <Request, Body>(
  record: EndpointRecord<Body>,
  fieldsOf: (run: Run<Request>) => Fields,
): CallRequest<Request, Body> => ({
  record,
  via: 'livestreamAPINetworking',
  data: (run) => formText(fieldsOf(run)),
});

/** The members of the payload that a call sends. */
const payload =
  <Name extends string>(...names: Name[]) =>
  ({ payload }: Run<{ payload?: { [N in Name]?: Fields[string] } }>): Fields =>
    Object.fromEntries(names.map((name) => [name, payload?.[name]]));

/** Most calls answer first and store then. */
const answerFirst = (success: Creator, failure: Creator) => ({
  success: [callback('onSuccess', 'body'), dispatch(success, 'copy')],
  failure: [callback('onError', 'networkError'), dispatch(failure, 'wrappedError')],
});
const storeOnly = (success: Creator, failure: Creator) => ({
  success: [dispatch(success, 'copy')],
  failure: [dispatch(failure, 'wrappedError')],
});

/** Proves to the live-stream server that the request comes from the app. */
function followProof({ payload, market, language }: Run<FieldsOf<typeof LiveStreamActions.getFollowUser>>): string {
  const key = buildSettings.liveStreamFollowKey;
  const code = I18n.languages[market]?.ooc[language] ?? '';
  return TokenCrypto.sha256Encryption([payload.type, payload.follow_id, payload.token, code, key].join(''));
}

/** The server recognises products that were added from a stream by the id of their bag. */
function bagFields(run: Run<{ payload: BagRequest }>): Fields {
  const ofBag = { type: run.payload.type, tolvary_cart_id: run.cartId };
  switch (run.payload.type) {
    case 'query':
      return { ...ofBag, ...payload('videoId', 'userhashcode')(run) };
    case 'update':
      return { ...ofBag, ...payload('order_num')(run) };
    case 'insert':
      return { ...ofBag, ...payload('item_id', 'vid_id', 'userhashcode', 'amt', 'entertime', 'vid_status')(run) };
    default:
      return {};
  }
}

export const LiveStreamSaga = defineCalls(LiveStreamActions, {
  getVideoList: {
    isRead: true,
    ...form(ApiEndpoints.postGetVideoList, ({ request: { catId, orderBy, page, types, vidPlugin } }) => ({
      catId,
      orderBy,
      page,
      type: types,
      vidPlugin,
    })),
    // A screen requests several lists at once and distinguishes the answers by their type.
    success: [
      dispatch(LiveStreamActions.getVideoListSuccess, 'copy'),
      callback('onSuccess', 'body', ({ request }) => request.types),
    ],
    failure: [dispatch(LiveStreamActions.getVideoListFailure, 'wrappedError'), callback('onError', 'networkError')],
  },
  getVideoInfo: {
    isRead: true,
    ...form(ApiEndpoints.postGetVideoInfo, ({ request: { token, vid_id } }) => ({ token, vid_id })),
    ...answerFirst(LiveStreamActions.getVideoInfoSuccess, LiveStreamActions.getVideoInfoFailure),
    mode: 'latest',
  },
  getWatchTime: {
    isRead: true,
    ...form(ApiEndpoints.postGetWatchTime, ({ request }) => ({ vid_id: request.vid_id })),
    ...storeOnly(LiveStreamActions.getWatchTimeSuccess, LiveStreamActions.getWatchTimeFailure),
    mode: 'latest',
  },
  getIsFollowUser: {
    isRead: true,
    ...form(ApiEndpoints.postGetIsFollowUser, ({ request: { follow_id, token, types } }) => ({
      follow_id,
      token,
      type: types,
    })),
    ...storeOnly(LiveStreamActions.getIsFollowUserSuccess, LiveStreamActions.getIsFollowUserFailure),
    mode: 'latest',
  },
  // All requests run: who follows two hosts in a row follows both.
  getFollowUser: {
    afterLoss: { sendAgain: 'A host is followed once.' },
    ...form(ApiEndpoints.postGetFollowUser, (run) => ({
      ...payload('follow_id', 'type')(run),
      token: followProof(run),
      userhashcode: run.payload.token,
    })),
    success: [dispatch(LiveStreamActions.getFollowUserSuccess, 'copy'), callback('onSuccess', 'body')],
    failure: [callback('onError', 'networkError'), dispatch(LiveStreamActions.getFollowUserFailure, 'wrappedError')],
  },
  getSubClub: {
    ...answerFirst(LiveStreamActions.getSubClubSuccess, LiveStreamActions.getSubClubFailure),
    mode: 'latest',
    record: ApiEndpoints.getSubClub,
    query: ({ payload }) => ({ subClubType: payload?.type }),
  },
  checkLiveByItem: {
    isRead: true,
    ...form(ApiEndpoints.postCheckLiveItem, payload('item_id')),
    ...answerFirst(LiveStreamActions.checkLiveByItemSuccess, LiveStreamActions.checkLiveByItemFailure),
    mode: 'latest',
  },
  vidComments: {
    isRead: true,
    ...form(ApiEndpoints.postVidComments, payload('type', 'vid_id')),
    ...answerFirst(LiveStreamActions.vidCommentsSuccess, LiveStreamActions.vidCommentsFailure),
    mode: 'latest',
  },
  reportView: {
    afterLoss: { sendAgain: 'Who reports a comment twice has reported it.' },
    ...form(ApiEndpoints.postReportView, payload('report_body', 'report_id', 'vid_id')),
    ...answerFirst(LiveStreamActions.reportViewSuccess, LiveStreamActions.reportViewFailure),
    mode: 'latest',
  },
  getFollower: {
    isRead: true,
    ...form(ApiEndpoints.postGetFollower, payload('cat_id', 'page', 'userhashcode')),
    ...answerFirst(LiveStreamActions.getFollowerSuccess, LiveStreamActions.getFollowerFailure),
    mode: 'latest',
  },
  appFollowUser: {
    isRead: true,
    ...form(ApiEndpoints.postAppFollowUser, payload('page', 'userhashcode', 'vid_id')),
    ...answerFirst(LiveStreamActions.appFollowUserSuccess, LiveStreamActions.appFollowUserFailure),
    mode: 'latest',
  },
  getLiveInfo: {
    isRead: true,
    ...form(ApiEndpoints.postGetLiveInfo, payload('cat_id', 'query', 'type')),
    ...answerFirst(LiveStreamActions.getLiveInfoSuccess, LiveStreamActions.getLiveInfoFailure),
  },
  getVideoCats: {
    isRead: true,
    ...form(ApiEndpoints.postGetVideoCats, () => ({})),
    ...answerFirst(LiveStreamActions.getVideoCatsSuccess, LiveStreamActions.getVideoCatsFailure),
    mode: 'latest',
  },
  getLiveHost: {
    isRead: true,
    ...form(ApiEndpoints.postGetLiveHost, payload('follow_id', 'userhashcode')),
    ...answerFirst(LiveStreamActions.getLiveHostSuccess, LiveStreamActions.getLiveHostFailure),
    mode: 'latest',
  },
  getVidShopItem: {
    isRead: true,
    ...form(ApiEndpoints.postGetVidShopItem, payload('vid_id', 'vid_plugin')),
    ...answerFirst(LiveStreamActions.getVidShopItemSuccess, LiveStreamActions.getVidShopItemFailure),
  },
  putLiveStreamCloseAPI: {
    afterLoss: { ignore: 'The shop counts what streams have sold.' },
    ...answerFirst(LiveStreamActions.putLiveStreamCloseAPISuccess, LiveStreamActions.putLiveStreamCloseAPIFailure),
    record: ApiEndpoints.putLivestreamCloseAPI,
    data: ({ payload }) => ({ liveStreamData: payload.liveStreamData }),
  },
  getCheckoutLiveStreamProduct: {
    afterLoss: { ignore: 'The streams count what they have sold.' },
    ...form(ApiEndpoints.getCheckoutLiveStreamProductAPI, bagFields),
    success: [
      callback('payload.onSuccess', 'body'),
      dispatch(LiveStreamActions.getCheckoutLiveStreamProductSuccess, 'copy'),
    ],
    failure: [
      callback('payload.onFailure', 'networkError'),
      dispatch(LiveStreamActions.getCheckoutLiveStreamProductFailure, 'wrappedError'),
    ],
  },
});
