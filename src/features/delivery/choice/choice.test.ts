/*
 * Checks the pure rules behind the delivery choice: address lists, the option for an address, the
 * cart's row and the zones. The cases share a few hand-made options and three addresses that hold
 * nothing but a country.
 */
import { modeForAddress, shownAddresses } from './address-rows';
import { cartsRow, zoneOptions } from './method-rows';

const option = (code: string, type: string, zone: string, country?: string) => ({
  deliveryMode: { code, type },
  zone: { code: zone, name: zone.toUpperCase() },
  supportedCrossBorderRegions: country ? [{ isocode: country }] : [],
});
const home = option('HomeDelivery', 'HOME', 'hk', 'HK');
/**
 * Shares its code with the option above but has no region, so it tells matching by zone from
 * matching by code.
 */
const islands = option('HomeDelivery', 'HOME', 'islands');
const abroad = option('CrossBorderHomeDelivery', 'HOME_XBORDER', 'mo', 'MO');
const pickup = option('PickupDelivery', 'PICKUP_IN_STORE', 'hk');
const locker = option('SFLOCKER', 'SF_LOCKER', 'hk');
const [inMacau, inHongKong, elsewhere] = ['MO', 'HK', 'SG'].map((isocode) => ({ country: { isocode } })) as [
  object,
  object,
  object,
];
const book = [inMacau, inHongKong, elsewhere];

test('home addresses are listed before cross-border ones, each once', () => {
  expect(shownAddresses(book, [home, abroad])).toEqual([inHongKong, inMacau]);
  // An option without a country accepts every address.
  expect(shownAddresses(book, [home, pickup, abroad])).toEqual(book);
});

test('an address uses the home delivery of its country', () => {
  // Singapore gets nothing: once one candidate has regions, the country must match, and the option
  // for the islands has none to compare.
  expect(book.map((address) => modeForAddress(address, [islands, home, abroad]))).toEqual([abroad, home, undefined]);
  expect(modeForAddress(elsewhere, [pickup, islands])).toBe(islands);
});

// Each row gives a name, the option whose mode the cart has, the code used for both of the cart's
// zones, and the expected row.
test.each([
  ['its zone', home, 'hk', home],
  ['the last of its mode in another zone', home, 'north', islands],
  ['pickup in any zone', pickup, 'north', pickup],
  ['the locker, which the backend calls a home', home, 'sf', locker],
  ['none', abroad, 'mo', undefined],
])("the cart's row is %s", (_name, { deliveryMode }, code, row) => {
  const cart = { deliveryMode, selectedZone: { code }, deliveryZone: { code } };
  expect(cartsRow([home, islands, pickup, locker], cart, true)).toBe(row);
});

// The pickup option repeats zone "hk", so the expected lists also show that a zone appears once,
// in order of first appearance.
test('Macau is a zone only in markets that deliver there', () => {
  const idsOf = (hasMacau: boolean) => zoneOptions([home, abroad, pickup, islands], hasMacau).map(({ id }) => id);
  expect([idsOf(true), idsOf(false)]).toEqual([
    ['hk', 'mo', 'islands'],
    ['hk', 'islands'],
  ]);
});
