import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    Live: ParamsToCome;
    LiveStreamList: ParamsToCome;
    LiveStreamProfile: ParamsToCome;
    LiveStreamSearchMain: ParamsToCome;
    VideoShare: ParamsToCome;
  }
}
