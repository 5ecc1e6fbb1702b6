import type { AddressSuggestions, MemberAddress, PlaceDetails } from '@/records/address';
import type { AddressFormContext } from './form/contexts';

/** Thailand's billing form in a sign-up: the member card that is paid for once the address is saved. */
interface CardPurchaseParams {
  memberCartId?: string;
  email?: string;
  screenName?: string;
}

export interface AddressDetailParams extends CardPurchaseParams {
  formId?: string;
  context?: AddressFormContext;
  /** Prefills the form. With an `id` it is the address that is changed. */
  selectedAddress?: MemberAddress;
  /** The address is saved, and the page has closed. */
  onAddAddressSuccess?(address: MemberAddress): unknown;
  /** The page has closed for the plain form. Without this it opens that form itself, for the same caller. */
  onCannotFindYourAddress?(): void;
  /** "CheckoutMain" when the checkout opens the page. */
  comeFrom?: string;
}

export type PlaceDetailsReply = { data: PlaceDetails };

/** What the suggestions and the map share. Each closes itself before it calls back. */
interface PlaceChoiceParams {
  appBarTitle?: string;
  initialValue?: string;
  /** "Migrating": the street of an old address, which is shown as wanting and not searched for. */
  context?: 'Regular' | 'Migrating';
  /** A pin that was set by hand has no suggestions. */
  onResult?(suggestions: AddressSuggestions | undefined, index: number | undefined, place: PlaceDetailsReply): void;
  onCannotFindYourAddress?(): void;
}

export interface AddressSuggestionsParams extends PlaceChoiceParams {
  /** The list ends with the way to the map. */
  isMapView?: boolean;
  /** The page stays open. */
  shouldGoToMap?(): void;
}

export interface AddressMapParams extends PlaceChoiceParams {
  placeId?: string;
  passInLatitude?: number;
  passInLongitude?: number;
}

declare module '@/navigation/routes' {
  interface Routes {
    AddressDetailPage: AddressDetailParams | undefined;
    ExtendedAddressDetailPage: { formId?: string; selectedAddress?: MemberAddress } | undefined;
    AddressPage: undefined;
    AddressSuggestionsPage: AddressSuggestionsParams | undefined;
    smartAddressMapView: AddressMapParams | undefined;
  }
}
