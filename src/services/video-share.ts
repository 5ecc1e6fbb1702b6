import { VideoShareActions } from '@/store/video-share/actions';
import { defineCalls } from './engine/define-calls';

export const VideoShareListSaga = defineCalls(VideoShareActions, {});
