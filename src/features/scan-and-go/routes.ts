import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    search_searchAndGo: ParamsToCome;
    CheckoutSagPaymentGateway: ParamsToCome;
  }
}
