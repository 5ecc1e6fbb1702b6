import type { Call, Calls } from '../call';
import { notFound } from '../refusal';
import { findStore, type Store, storesOf } from '../shop/stores';

const serviceNames: Record<string, string> = { P: 'Pharmacy', B: 'Beauty Bar', C: 'Parcel Pickup' };

/** Kilometres between two places, near enough for a list of stores. */
function distance(store: Store, latitude: number, longitude: number): number {
  const [north, east] = [
    store.latitude - latitude,
    (store.longitude - longitude) * Math.cos((latitude * Math.PI) / 180),
  ];
  return Math.hypot(north, east) * 111.2;
}

export function storeRecord(call: Call, store: Store) {
  const { latitude, longitude } = call.query;
  const known = latitude !== undefined && Number(latitude) !== 9999;
  const kilometres = known ? distance(store, Number(latitude), Number(longitude)) : undefined;
  return {
    name: store.name,
    displayName: store.name,
    ovraStoreNumber: store.code,
    description: store.district,
    geoPoint: { latitude: store.latitude, longitude: store.longitude },
    distanceKm: kilometres,
    formattedDistance: kilometres === undefined ? undefined : `${kilometres.toFixed(1)} km`,
    address: {
      displayAddress1: `${store.address}, ${store.district}`,
      displayAddress2: store.district,
      displayAddress3: store.region,
      displayAddress4: store.region,
      postalCode: store.postalCode,
      phone: `${call.market.dialCode} 5550 ${store.code}`,
      region: { name: store.region },
      district: { name: store.district },
    },
    openingHours: {
      weekDayOpeningList: ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].map((weekDay) => ({
        weekDay,
        closed: false,
        openingTime: { formattedHour: '10:00' },
        closingTime: { formattedHour: '22:00' },
      })),
    },
    ovraFeatures: store.services.map((code) => ({ code, name: serviceNames[code] })),
    deliverySLA: '2 hours',
    pickupExpressEligible: call.market.express,
  };
}

function listStores(call: Call) {
  const { query, market } = call;
  const words = (query.keyword || query.storeName || '').toLowerCase();
  const services = query.service?.split(',').filter(Boolean) ?? [];
  const found = storesOf(market.id)
    .filter((store) => !query.region || store.region === query.region)
    .filter((store) => !query.district || store.district === query.district)
    .filter((store) => services.every((code) => store.services.includes(code)))
    .filter((store) => `${store.name} ${store.address}`.toLowerCase().includes(words))
    .map((store) => storeRecord(call, store))
    .sort((a, b) => (a.distanceKm ?? 0) - (b.distanceKm ?? 0));
  const pageSize = Number(query.pageSize) || 20;
  const currentPage = Number(query.currentPage) || 0;
  return {
    stores: found.slice(currentPage * pageSize, (currentPage + 1) * pageSize),
    pagination: { currentPage, pageSize, totalPages: Math.ceil(found.length / pageSize), totalResults: found.length },
    sourceLatitude: Number(query.latitude) || undefined,
    sourceLongitude: Number(query.longitude) || undefined,
  };
}

/** The store that serves an address: of its postal code, its district or its region. */
export function nearestStore({ market, query }: Call): Store | undefined {
  const levels = [query.addresslevel1, query.addresslevel2, query.addresslevel3].filter(Boolean);
  const all = storesOf(market.id);
  return (
    all.find((store) => query.postalCode && store.postalCode === query.postalCode) ??
    all.find((store) => levels.includes(store.district)) ??
    all.find((store) => levels.includes(store.region)) ??
    all[0]
  );
}

export const storeCalls: Calls = {
  getStoreListApi: listStores,
  getStoreListFilterApi: listStores,
  getStoreListWithEntriesAvailabilityApi: listStores,
  getStoreDetailApi(call) {
    const store = findStore(call.market.id, call.path.store ?? call.path.name);
    if (!store) throw notFound('Store');
    return storeRecord(call, store);
  },
  getStoreByAddressLevelApi(call) {
    const store = nearestStore(call);
    return { pointOfServices: store ? [storeRecord(call, store)] : [] };
  },
  getAddressDeliveryMappingSelectedStore: ({ market, query }) =>
    Response.json(storesOf(market.id).find(({ postalCode }) => postalCode === query.key)?.code ?? ''),
  getStoreRegionDistrictListApi({ market }) {
    const regions: Record<string, string[]> = {};
    for (const { region, district } of storesOf(market.id)) regions[region] = [...(regions[region] ?? []), district];
    return regions;
  },
  getStoreDistrictListApi: ({ market, path }) => ({
    districts: storesOf(market.id)
      .filter(({ region }) => region === path.townName)
      .map(({ district }) => ({ name: district })),
  }),
  getServiceListApi: () => ({
    storeLocatorFeatures: Object.entries(serviceNames).map(([code, name]) => ({ code, name })),
  }),
  getServiceDetailApi: ({ path }) => ({ code: path.code, name: serviceNames[path.code ?? ''] }),
  getLastusedStore: () => Response.json(''),
};
