import type { FieldOption } from '@/records/app-config';
import type { Call } from '../call';
import { Refusal } from '../refusal';
import type { MarketId } from '../shop/markets';
import { isPlace, placeName } from '../shop/places';
import { type Store, storesOf } from '../shop/stores';
import { readTable } from '../shop/table';

/** The field that holds a level. */
export const nameOfLevel = (type: string) => (type === 'SUBDISTRICT' ? 'subDistrict' : type.toLowerCase());

// The two upper levels are the places with a store. Here: such a district, and the places in it.
const quarters = new Map(
  readTable(`
Siam|Pathum Wan|Wang Mai
Ari|Phaya Thai|Sam Sen Nai
Mueang|Si Phum|Suthep
Thong Lo|Khlong Tan Nuea|Phra Khanong Nuea
Lat Phrao|Chorakhe Bua|Chom Phon
Kathu|Patong|Kamala
Makati|Bel-Air|Poblacion|San Lorenzo
Quezon City|Bagumbayan|Loyola Heights
Cebu City|Lahug|Mabolo
Taguig|Fort Bonifacio|Ususan
Pasig|Kapitolyo|San Antonio
Davao City|Buhangin|Matina Crossing
Menteng|Cikini|Gondangdia
Kebayoran|Melawai|Senayan
Sukajadi|Cipedes|Pasteur
Kelapa Gading|Kelapa Gading Barat|Pegangsaan Dua
Gubeng|Airlangga|Kertajaya
Kuta|Legian|Seminyak
District 1|Bến Nghé|Bến Thành
District 3|Võ Thị Sáu|Bàn Cờ
District 7|Tân Phong|Tân Phú
Hoan Kiem|Hàng Bạc|Tràng Tiền
Cau Giay|Dịch Vọng|Yên Hòa
Hai Chau|Thạch Thang|Hòa Cường
`).map(([district = '', ...names]) => [district, names]),
);

/** An id begins with that of the place above: "TW-TAIPEICITY-XINYI". */
interface Place {
  id: string;
  name: string;
  type?: string;
  parent?: Place;
}

/** Hong Kong delivers to Macau too, which is among its regions in their alphabetical order. */
const storesWithAddresses = (market: MarketId): Store[] =>
  market === 'tvyhk'
    ? [...storesOf(market), ...storesOf(market, 'macau')].sort((a, b) => a.region.localeCompare(b.region))
    : storesOf(market);

function placesOf({ market }: Call): Place[] {
  const places = new Map<string, Place>();
  const add = (name: string, level: number, parent?: Place) => {
    const id = `${parent?.id ?? market.country}-${name.normalize('NFD').replace(/\W/g, '').toUpperCase()}`;
    const place = { id, name, parent, type: market.placeLevels[level] };
    places.set(id, place);
    return place;
  };
  for (const store of storesWithAddresses(market.id)) {
    const district = add(store.district, 1, add(store.region, 0));
    for (const name of quarters.get(store.district) ?? []) add(name, 2, district);
  }
  return [...places.values()];
}

const isNamed = (place: Place | undefined, idOrName: string) =>
  place !== undefined && (place.id === idOrName || isPlace(place.name, idOrName));

/** The places of one level; with a parent (its id, or its name in either language) only its own. */
export const placeOptions = (call: Call, type: string, parent?: string): FieldOption[] =>
  placesOf(call)
    .filter((place) => place.type === type)
    .filter((place) => !parent || (place.parent ? isNamed(place.parent, parent) : parent === call.market.country))
    .map(({ id, name, parent }) => ({ type, id, label: placeName(name, call.language), parentId: parent?.id }));

/** The postal codes of the stores in a region, or that of the district in which a quarter lies. */
export function postalCodeOptions(call: Call, parentId: string | undefined): FieldOption[] {
  const place = placesOf(call).find(({ id }) => id === parentId);
  return storesOf(call.market.id)
    .filter(({ region, district }) => region === place?.name || district === place?.parent?.name)
    .map(({ postalCode }) => ({ type: 'POSTALCODE', id: postalCode, label: postalCode, parentId }));
}

/** The ids of a store's region and district and, where the market has a third level, of a quarter there; by field. */
export function levelsOf(call: Call, { region, district }: Store, quarter: number): Record<string, string> {
  const all = placesOf(call);
  const second = all.find(({ name, parent }) => name === district && parent?.name === region);
  const thirds = all.filter(({ parent }) => second && parent?.id === second.id);
  const chain = [second?.parent, second, thirds[quarter % thirds.length]];
  return Object.fromEntries(chain.flatMap((place) => (place?.type ? [[nameOfLevel(place.type), place.id]] : [])));
}

/** The name of a place whose id a form has sent; any other text stays. */
export function placeLabel(call: Call, id: string | undefined): string | undefined {
  const place = placesOf(call).find((one) => one.id === id);
  return place ? placeName(place.name, call.language) : id;
}

/** The postal code in Taiwan for a city, a district and a street. */
export function postalCodeOf(call: Call): string {
  const [city, district] = [call.body.city, call.body.district].map((place) => placeLabel(call, place));
  const store = storesOf('tvytw').find((one) => isPlace(one.region, city) && isPlace(one.district, district));
  if (!city || !district || !call.body.addressLine1 || !store?.postalCode) throw new Refusal('E150026');
  return store.postalCode;
}
