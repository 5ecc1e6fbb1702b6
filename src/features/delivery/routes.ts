import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    SelectAddress: { isCheckout?: boolean; isHomePageCall?: boolean } | undefined;
    CheckoutTimeslot: ParamsToCome;
    CheckoutDelivery: ParamsToCome;
    CheckoutStandardDelivery: ParamsToCome;
    CheckoutAddressList: ParamsToCome;
    CheckoutSubscriptionTimeTable: ParamsToCome;
    CheckoutClickCollectStoreLocator: ParamsToCome;
    CheckoutClickCollectFilter: ParamsToCome;
  }
}
