/*
 * Finds stores, lockers and districts, and describes them in the caller's language and the
 * market's notation. A list request picks the candidates by purpose, narrows them by place and
 * service, builds a record for each, and then searches, filters and sorts with the help of these
 * records. Distances appear only if the request sends a position. Members can also follow stores,
 * whose names the shop keeps in one set for each uid.
 */
import type { Call, Calls } from '../call';
import { lookup } from '../lookup';
import { signedIn } from '../owner';
import { notFound } from '../refusal';
import { servingStore, takesExpress } from '../shop/express-areas';
import { type Text, withoutAccents } from '../shop/languages';
import { grouped } from '../shop/markets';
import { isPlace, placeName } from '../shop/places';
import { findStore, phoneOf, type Store, shownName, storesOf } from '../shop/stores';

/**
 * Keyed by the codes in a store's services. A code without an entry makes serviceRecord throw, and
 * with it each record of a store that has the code. P also decides whether storeRecord gives
 * pharmacy hours.
 */
const services = lookup<Record<string, { icon: string; name: Text; description: Text }>>({
  P: {
    icon: 'pharmacy',
    name: ['Pharmacy', '藥房', 'ร้านยา', 'Apotek', 'Nhà thuốc'],
    description: [
      'Our pharmacists fill prescriptions and answer your questions.',
      '註冊藥劑師駐店，為你配藥及解答疑問。',
      'เภสัชกรของเราพร้อมจ่ายยาและตอบทุกคำถาม',
      'Apoteker kami menebus resep dan menjawab pertanyaan Anda.',
      'Dược sĩ của chúng tôi bán thuốc theo đơn và giải đáp thắc mắc.',
    ],
  },
  B: {
    icon: 'lipstick',
    name: ['Beauty Bar', '美容吧', 'บิวตี้บาร์', 'Beauty Bar', 'Quầy làm đẹp'],
    description: [
      'Try new colours and get a free skin check.',
      '試用最新彩妝，並免費檢測膚質。',
      'ลองสีใหม่ ๆ และตรวจสภาพผิวฟรี',
      'Coba warna baru dan cek kulit gratis.',
      'Thử màu mới và soi da miễn phí.',
    ],
  },
  C: {
    icon: 'parcel',
    name: ['Parcel Pickup', '網購取貨', 'จุดรับพัสดุ', 'Ambil Paket', 'Nhận bưu kiện'],
    description: [
      'Collect your online orders until closing time.',
      '網購訂單可於營業時間內到店領取。',
      'รับสินค้าที่สั่งออนไลน์ได้จนถึงเวลาปิดร้าน',
      'Ambil pesanan online hingga toko tutup.',
      'Nhận đơn hàng online đến giờ đóng cửa.',
    ],
  },
});

const serviceRecord = (call: Call, code: string) => {
  const service = services[code];
  if (!service) throw notFound('Service');
  return {
    code,
    name: call.text(service.name),
    description: call.text(service.description),
    icon: { url: `/medias/quick-links/${service.icon}.svg` },
  };
};

/** The distance in kilometres, as the app works out that of the care desks. */
function distance(store: Store, latitude: number, longitude: number): number {
  // Coordinates come in degrees, while Math.sin and Math.cos take radians.
  const sin = (degrees: number) => Math.sin((degrees * Math.PI) / 180);
  const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180);
  // The spherical law of cosines: it gives the cosine of the angle between both points as seen
  // from the Earth's centre. Two points one degree of latitude apart come to about 111 km.
  const cosine =
    sin(store.latitude) * sin(latitude) + cos(store.latitude) * cos(latitude) * cos(longitude - store.longitude);
  // For two equal points, rounding can lift the cosine just above 1, where acos gives NaN; the cap
  // turns that into a distance of 0.
  return Math.acos(Math.min(1, cosine)) * 6371;
}

function shownKilometres({ market }: Call, kilometres: number): string {
  // toFixed writes a point as the decimal mark, so the number is split there and put together
  // again in the market's notation. 1234.56 becomes "1.234,6 km" where points group the thousands.
  const [whole = '0', tenths] = kilometres.toFixed(1).split('.');
  return `${grouped(whole, market)}${market.thousands === '.' ? ',' : '.'}${tenths} km`;
}

/**
 * Stores open and close on the full hour, so 9 becomes "09:00".
 */
const time = (hour: number) => ({ hour, minute: 0, formattedHour: `${String(hour).padStart(2, '0')}:00` });

/** "09:00–22:00". */
export const hoursBetween = (opens: number, closes: number) =>
  `${time(opens).formattedHour}–${time(closes).formattedHour}`;

function weekDays({ language }: Call): string[] {
  // Intl refuses a language tag with an underscore, so "en_GB" must become "en-GB". The time zone
  // has to match Date.UTC below, or the names would shift by a day west of Greenwich.
  const format = new Intl.DateTimeFormat(language.replace('_', '-'), { weekday: 'short', timeZone: 'UTC' });
  // 1 January 2024 was a Monday.
  return Array.from({ length: 7 }, (_, at) => format.format(Date.UTC(2024, 0, 1 + at)));
}

/**
 * The list starts on Monday, and all seven days have the same hours.
 */
const openFrom = (call: Call, opens: number, closes: number) =>
  weekDays(call).map((weekDay) => ({
    weekDay,
    closed: false,
    openingTime: time(opens),
    closingTime: time(closes),
  }));

/** Every store has its own stock of a product, which does not change. */
function stockOf(store: Store, productCode: string): string {
  // The numbers in both codes pick the state, so a store and a product give the same answer each
  // time. Store 12 and product BP_345 add up to 357, which leaves 1 when divided by 4: inStock.
  const states = ['inStock', 'inStock', 'lowStock', 'outOfStock'];
  return states[(Number(store.code) + Number(productCode.replace(/\D/g, ''))) % states.length] as string;
}

/** Chinese names the region first and the house last, in one line. */
function addressLines(call: Call, store: Store) {
  const [street = '', district = '', region = ''] = [store.address, store.district, store.region].map((place) =>
    placeName(place, call.language),
  );
  // The region is left out if the district's name already begins with it, so that 台北市大安區 does not
  // name its city twice.
  if (call.language.startsWith('zh'))
    return { displayAddress1: `${store.postalCode}${district.startsWith(region) ? '' : region}${district}${street}` };
  // In these two markets the postal code stands before the district, so it is not sent again as a
  // line of its own.
  const codeIsFirst = call.market.id === 'tvymy' || call.market.id === 'tvyph';
  return {
    displayAddress1: street,
    displayAddress2: codeIsFirst ? `${store.postalCode} ${district}` : district,
    displayAddress3: region,
    displayPostalCode: codeIsFirst ? undefined : store.postalCode,
  };
}

export function storeRecord(call: Call, store: Store) {
  const { latitude, longitude } = call.query;
  // A latitude of 9999 counts as no position, just like a missing one; the distance then stays
  // undefined.
  const known = latitude !== undefined && Number(latitude) !== 9999;
  const kilometres = known ? distance(store, Number(latitude), Number(longitude)) : undefined;
  const [district, region] = [store.district, store.region].map((place) => placeName(place, call.language));
  // The pharmacy opens an hour after the store and closes an hour before it: 9 to 22 becomes 10 to
  // 21.
  const isPharmacy = store.services.includes('P');
  return {
    name: store.name,
    displayName: shownName(store, call.language),
    ovraStoreNumber: store.code,
    geoPoint: { latitude: store.latitude, longitude: store.longitude },
    distanceKm: kilometres,
    formattedDistance: kilometres === undefined ? undefined : shownKilometres(call, kilometres),
    address: {
      id: store.code,
      ...addressLines(call, store),
      postalCode: store.postalCode,
      phone: phoneOf(store),
      country: { isocode: store.kind === 'macau' ? 'MO' : call.market.country },
      district,
      town: region,
    },
    openingHours: {
      weekDayOpeningList: openFrom(call, store.opens, store.closes),
      pharmacyOpeningList: isPharmacy ? openFrom(call, store.opens + 1, store.closes - 1) : [],
    },
    ohPharmacy: isPharmacy ? hoursBetween(store.opens + 1, store.closes - 1) : undefined,
    stockStatus: call.query.productCode && stockOf(store, call.query.productCode),
    ovraFeatures: store.services.map((code) => serviceRecord(call, code)),
    storeImages: [{ url: `/medias/banners/store-${store.code}.svg?title=${store.district}`, qualifier: 'front' }],
    deliverySLA: '2 hours',
    pickupExpressEligible: takesExpress(call, store),
  };
}

/** The stores that match the purpose of the search. */
function candidates({ market, query }: Call): Store[] {
  // Macau's stores are a list of their own. It must be chosen here, because listStores can only
  // narrow what it gets, and it takes precedence over the type SF.
  if (query.isMacauCCE === 'true' || (query.region && isPlace('Macau', query.region)))
    return storesOf(market.id, 'macau');
  return storesOf(market.id, query.type === 'SF' ? 'locker' : 'store');
}

function listStores(call: Call) {
  const { query } = call;
  // With ||, an empty keyword also falls back to the store name. If both are missing, the empty
  // text is part of any other and no store is dropped.
  const words = (query.keyword || query.storeName || '').toLowerCase();
  // A store must have all the services asked for: "P,C" keeps only those with both.
  const wanted = query.service?.split(',').filter(Boolean) ?? [];
  // Records are built before the text search because it also covers the translated name and
  // address. Stock and distance are read from them too. Without a position all distances count as
  // 0, and the stable sort keeps the order of the candidates.
  const found = candidates(call)
    .filter((store) => isPlace(store.region, query.region) && isPlace(store.district, query.district))
    .filter((store) => wanted.every((code) => store.services.includes(code)))
    .map((store) => ({ store, record: storeRecord(call, store) }))
    .filter(({ store, record }) => {
      // Holds the name and address both as stored and as shown, so a search in either form finds
      // the store.
      const text =
        `${store.name} ${record.displayName} ${store.address} ${record.address.displayAddress1}`.toLowerCase();
      // The second test lets a word typed without accents find an accented one, as "quan" does
      // "Quận".
      return text.includes(words) || withoutAccents(text).includes(words);
    })
    .map(({ record }) => record)
    .filter(({ stockStatus }) => query.isInStock !== 'true' || stockStatus !== 'outOfStock')
    .sort((a, b) => (a.distanceKm ?? 0) - (b.distanceKm ?? 0));
  // A missing, zero or unreadable size becomes 20, and pages count from 0. Of 45 stores, page 2
  // holds the last 5, and totalPages is 3.
  const pageSize = Number(query.pageSize) || 20;
  const currentPage = Number(query.currentPage) || 0;
  return {
    stores: found.slice(currentPage * pageSize, (currentPage + 1) * pageSize),
    pagination: { currentPage, pageSize, totalPages: Math.ceil(found.length / pageSize), totalResults: found.length },
    sourceLatitude: Number(query.latitude) || undefined,
    sourceLongitude: Number(query.longitude) || undefined,
  };
}

function findByPath(call: Call): Store {
  // The routes name their parameter differently; the first one present is used.
  const store = findStore(call.market.id, call.path.store ?? call.path.name ?? call.path.storeName);
  if (!store) throw notFound('Store');
  return store;
}

function followedStores(call: Call): Set<string> {
  const { uid } = signedIn(call);
  const { follows: all } = call.shop;
  const own = all.get(uid) ?? new Set<string>();
  // A new set is stored right away, so that a name added to the returned set is kept.
  all.set(uid, own);
  return own;
}

export const storeCalls = {
  getStoreListApi: listStores,
  getStoreListFilterApi: listStores,
  getStoreListWithEntriesAvailabilityApi: listStores,
  getStoreDetailApi: (call) => storeRecord(call, findByPath(call)),
  getStoreDetail: (call) => storeRecord(call, findByPath(call)),
  getStoreByAddressLevelApi(call) {
    // The second level is the narrower one and replaces the first if it is sent.
    const { addresslevel1, addresslevel2, postalCode } = call.query;
    // A place's key is sent alone, as the first level.
    const store = servingStore(call, [addresslevel2 ?? addresslevel1], postalCode);
    // Finding no store is an ordinary answer here: an empty list, not a refusal.
    return { pointOfServices: store ? [storeRecord(call, store)] : [] };
  },
  // The answer is a bare JSON string instead of an object, and an empty one if no store has this
  // postal code.
  getAddressDeliveryMappingSelectedStore: ({ market, query }) =>
    Response.json(storesOf(market.id).find(({ postalCode }) => postalCode === query.key)?.code ?? ''),
  getStoreRegionDistrictListApi(call) {
    const regions: Record<string, string[]> = {};
    // Macau's stores join the others unless lockers are wanted. The Set below keeps a store from
    // being visited twice when the candidates are already those of Macau.
    const inMacau = call.query.type === 'SF' ? [] : storesOf(call.market.id, 'macau');
    for (const store of new Set([...candidates(call), ...inMacau])) {
      const [region = '', district = ''] = [store.region, store.district].map((one) => placeName(one, call.language));
      // Several stores can share a district, so the inner Set keeps its name once, in the order of
      // first appearance.
      regions[region] = [...new Set([...(regions[region] ?? []), district])];
    }
    return regions;
  },
  getStoreDistrictListApi: ({ market, path, language }) => ({
    districts: storesOf(market.id)
      .filter(({ region }) => isPlace(region, path.townName))
      .map(({ district }) => ({ name: placeName(district, language) })),
  }),
  getFieldOptionPostalCodeApi: ({ market, path, query }) => ({
    fieldOptions: storesOf(market.id)
      .filter(({ region, district }) => isPlace(region, path.field) && isPlace(district, query.district))
      .map(({ postalCode }) => ({ type: 'POSTALCODE', id: postalCode, label: postalCode })),
  }),
  // Lists the whole table, whether or not a store of the market offers the service.
  getServiceListApi: (call) => ({
    storeLocatorFeatures: Object.keys(services).map((code) => serviceRecord(call, code)),
  }),
  getServiceDetailApi: (call) => serviceRecord(call, call.path.code ?? ''),

  postStoreSubscriptionRead: (call) => [...followedStores(call)].map((name) => ({ name })),
  postStoreSubscriptionAdd(call) {
    // The store's own name is kept, not the text of the path, and adding it again changes nothing.
    followedStores(call).add(findByPath(call).name);
    return {};
  },
  deleteStoreSubscription(call) {
    // An unknown store is refused by findByPath, while removing one that is not followed has no
    // effect.
    followedStores(call).delete(findByPath(call).name);
    return {};
  },
} satisfies Calls;
