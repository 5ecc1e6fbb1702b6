import type { PlaceDetails } from '@/records/address';
import type { Call } from '../call';
import { placeName } from './places';
import { type Store, storesOf } from './stores';

// Every district with a store has these three houses, a little to the north of it.
const houses = ['12 Garden Road', '48 Market Street', '7 Station Avenue'];

function placeRecord({ language }: Call, store: Store, at: number): PlaceDetails {
  const [district, region] = [store.district, store.region].map((place) => placeName(place, language));
  return {
    placeId: `place-${store.code}-${at}`,
    addressLine1: `${houses[at]}, ${district}`,
    block: houses[at]?.split(' ')[0],
    district,
    // Each market's form has its own word for the region.
    city: region,
    province: region,
    state: region,
    postalCode: store.postalCode || undefined,
    latitude: Number((store.latitude + (at + 1) / 1000).toFixed(4)),
    longitude: store.longitude,
  };
}

const placesOf = (call: Call) =>
  storesOf(call.market.id).flatMap((store) => houses.map((_, at) => ({ store, place: placeRecord(call, store, at) })));

export const findPlace = (call: Call, id: string | undefined) =>
  placesOf(call).find(({ place }) => place.placeId === id)?.place;

export const placeOfPostalCode = (call: Call, code: string | undefined) =>
  placesOf(call).find(({ place }) => place.postalCode === code)?.place;

/** Up to five places that hold every word, in English or in the reader's language. */
export function searchPlaces(call: Call, term: string) {
  const words = term
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean);
  const name = new Intl.DisplayNames(call.language.replace('_', '-'), { type: 'region' }).of(call.market.country);
  return placesOf(call)
    .filter(({ store, place }) => {
      const text = [place.addressLine1, place.city, store.district, store.region, store.postalCode]
        .join(' ')
        .toLowerCase();
      return words.length > 0 && words.every((word) => text.includes(word));
    })
    .slice(0, 5)
    .map(({ place: { placeId, addressLine1 } }) => ({ placeId, addressLine1, country: { name } }));
}
