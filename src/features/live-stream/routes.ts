import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    Live: { videoId: string; onClose?: () => void };
    LiveStreamList: { selectedCatName?: string } | undefined;
    LiveStreamProfile: ParamsToCome;
    LiveStreamSearchMain: ParamsToCome;
    VideoShare: ParamsToCome;
  }
}
