export {};

/** In kilograms and centimetres. */
type Body = { weight: number; height: number };

declare module '@/navigation/routes' {
  interface Routes {
    Vaz2UzLanding: undefined;
    Vaz2UzPickupStore: undefined;
    Vaz2UzUnavailable: undefined;
    Vaz2UzWebView: { url: string };
    Vaz2UzPrescriptionDetail: { url: string };
    Prescription: undefined;
    PrescriptionCameraPage: undefined;
    /** The photo's file and its MIME type. */
    PrescriptionPreviewPage: { uri: string; type: string };
    my_account_bmibmr: undefined;
    my_account_bmibmr_bmiresult: Body;
    my_account_bmibmr_bmrresult: Body & { age: number; isFemale: boolean };
  }
}
