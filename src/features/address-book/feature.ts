import type { Feature } from '@/navigation/features';

/** The member's addresses, their forms, and the suggestions and the map that help to fill one in. */
export const addressBook: Feature = {
  name: 'address-book',
  routes: {
    AddressPage: () => import('./screens/AddressPage'),
    AddressDetailPage: () => import('./screens/AddressDetailPage'),
    ExtendedAddressDetailPage: () => import('./screens/ExtendedAddressDetailPage'),
    AddressSuggestionsPage: () => import('./screens/AddressSuggestionsPage'),
    smartAddressMapView: () => import('./screens/smartAddressMapView'),
  },
  opensOnTop: ['AddressDetailPage', 'AddressSuggestionsPage', 'smartAddressMapView'],
};
