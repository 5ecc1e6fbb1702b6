import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    Vaz2UzLanding: ParamsToCome;
    Vaz2UzPickupStore: ParamsToCome;
    Vaz2UzUnavailable: ParamsToCome;
    Vaz2UzWebView: ParamsToCome;
    Vaz2UzPrescriptionDetail: ParamsToCome;
    Prescription: ParamsToCome;
    PrescriptionCameraPage: ParamsToCome;
    PrescriptionPreviewPage: ParamsToCome;
    my_account_bmibmr: ParamsToCome;
    my_account_bmibmr_bmiresult: ParamsToCome;
    my_account_bmibmr_bmrresult: ParamsToCome;
  }
}
