import type { ParamsToCome } from '@/navigation/routes';

declare module '@/navigation/routes' {
  interface Routes {
    AddressDetailPage: ParamsToCome;
    ExtendedAddressDetailPage: ParamsToCome;
    AddressPage: ParamsToCome;
    AddressSuggestionsPage: ParamsToCome;
    smartAddressMapView: ParamsToCome;
  }
}
