import { ApiEndpoints } from '@/network/api-endpoints';
import { VideoShareActions } from '@/store/video-share/actions';
import { defineCalls } from '../engine/define-calls';
import { dispatch } from '../engine/steps';

export const VideoShareListSaga = defineCalls(VideoShareActions, {
  getVideoShareList: {
    mode: 'latest',
    record: ApiEndpoints.getVideoShareList,
    success: [dispatch(VideoShareActions.getVideoShareListSuccess, 'copy')],
    failure: [dispatch(VideoShareActions.getVideoShareListFailure, 'wrappedError')],
  },
});
