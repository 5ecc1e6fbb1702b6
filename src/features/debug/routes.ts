/*
 * Merges the debug screens' parameters into Routes; the import makes this file a module, so the
 * declaration below extends the existing one.
 */
import type {} from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    DebugView: undefined;
    CarouselTestPage: undefined;
    DeliverySelection: undefined;
    CouponListPage: undefined;
    SamplePage: { productCode: string } | undefined;
    Gallery: undefined;
    FormTrialPage: { formId: string; defaultValues?: object };
  }
}
