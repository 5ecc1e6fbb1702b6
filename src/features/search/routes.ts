import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    /** `callback` is given the code that was read. */
    BarCodeScanner: { callback?: (code: string) => void } | undefined;
    search: ParamsToCome;
    SearchAlgolia: ParamsToCome;
    AlgoSearchResult: ParamsToCome;
    search_camera: ParamsToCome;
    SearchCameraResult: ParamsToCome;
  }
}
