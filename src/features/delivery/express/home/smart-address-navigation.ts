import { I18n } from '@/config/language/i18n';
import { NavigationService } from '@/navigation/navigation-service';
import type { ParamsOf } from '@/navigation/routes';
import type { PlaceDetails } from '@/records/address';

export interface PlaceRequest {
  /** The place that was chosen before. */
  place?: PlaceDetails;
  onPlaceChosen(place: PlaceDetails): void;
  onCannotFindYourAddress(): void;
}

function pageParams(request: PlaceRequest): ParamsOf<'AddressSuggestionsPage'> & ParamsOf<'smartAddressMapView'> {
  const { place, onPlaceChosen, onCannotFindYourAddress } = request;
  return {
    appBarTitle: I18n.translate('checkout_newDeliveryAddress_title'),
    initialValue: place?.addressLine1 ?? '',
    onResult: (_suggestions, _index, { data }) => onPlaceChosen(data),
    onCannotFindYourAddress,
  };
}

const mapParams = (request: PlaceRequest) => ({
  ...pageParams(request),
  placeId: request.place?.placeId,
  passInLatitude: request.place?.latitude,
  passInLongitude: request.place?.longitude,
});

export const goToAutoSuggestionMapView = (request: PlaceRequest) =>
  NavigationService.push('smartAddressMapView', mapParams(request));

export const goToAutoSuggestion = (request: PlaceRequest) =>
  NavigationService.push('AddressSuggestionsPage', {
    ...pageParams(request),
    isMapView: true,
    shouldGoToMap: () => NavigationService.replace('smartAddressMapView', mapParams(request)),
  });
