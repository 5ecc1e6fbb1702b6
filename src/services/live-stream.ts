import { LiveStreamActions } from '@/store/live-stream/actions';
import { defineCalls } from './engine/define-calls';

export const LiveStreamSaga = defineCalls(LiveStreamActions, {});
