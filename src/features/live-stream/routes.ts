import '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    /** Opened by `LiveStreamBridge.open` alone. */
    Live: { videoId: string };
    LiveStreamList: { selectedCatName?: string } | undefined;
    /** `videoId` is the stream that opens again when the profile is closed. */
    LiveStreamProfile: { storeUserId: string; videoId?: string };
    LiveStreamSearchMain: undefined;
    VideoShare: undefined;
  }
}
