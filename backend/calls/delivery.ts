/*
 * Handles how and where a bag is delivered: mode, zone, store, address and time slot. All of this
 * is kept on the cart that findCart gives, and the calls change that cart in place. Mode, store
 * and address depend on each other, so setting the mode may choose another store or drop the
 * address, and setting the address may change the store. Estimates only read the cart.
 */
import { checkExpressStore, reaches, storeServing } from '../bag/express';
import { findCart } from '../bag/find-cart';
import { deliveryHours, freeSlot, hasTimeSlots, timeSlotsOf } from '../bag/time-slots';
import type { Call, Calls } from '../call';
import { notFound, Refusal } from '../refusal';
import { daysToArrive, deliveryOptions, kindOfStore } from '../shop/delivery';
import { storeOfAddress } from '../shop/express-areas';
import { placeName } from '../shop/places';
import { isoTime } from '../shop/prices';
import { findStore, storesOf } from '../shop/stores';
import { deliveryAddressOf, knownAddress, memberAddresses } from './addresses';

const hour = 3_600_000;

/** An express order arrives within hours, all others within days, and across the border after a week. */
function estimate(call: Call, mode = findCart(call).deliveryMode) {
  // A cart without a mode counts as not express. The cart is only looked up when no mode is
  // passed, so estimatesByMode can ask about modes that the cart does not have.
  const isExpress = mode?.includes('Express');
  const now = call.shop.now().getTime();
  if (!isExpress && hasTimeSlots(call.market)) return deliveryHours(call, ...daysToArrive(mode));
  // Hours from now: an express order placed at 10:00 is expected between 11:00 and 13:00, any
  // other one two to four days later.
  const [from, to] = isExpress ? [1, 3] : [48, 96];
  return { startDate: isoTime(now + from * hour), endDate: isoTime(now + to * hour) };
}

/**
 * Express modes come first and without dates, or the app would show them those of the standard modes with the same
 * names.
 */
function estimatesByMode(call: Call) {
  // The Map leaves one entry for each type. Where several options share a type, the code of the
  // last one is used for the estimate.
  const modes = new Map(deliveryOptions(call.market).map(({ type, code }) => [type, code]));
  const standard = [...modes].filter(([type]) => !type.endsWith('EXPRESS'));
  return [
    { deliveryModeType: 'EXPRESS' },
    ...standard.map(([type, code]) => ({ deliveryModeType: type, ...estimate(call, code) })),
  ];
}

/**
 * Sets an address or, without an id, clears it. An unknown id is refused before the cart is
 * touched. Only a delivery address in home express mode also moves the cart to another store;
 * clearing leaves the store as it was.
 */
function setAddress(call: Call, id: string | undefined, field: 'deliveryAddress' | 'billingAddress') {
  const address = id ? knownAddress(call, id) : undefined;
  if (id && !address) throw notFound('Address');
  const cart = findCart(call);
  if (address && field === 'deliveryAddress' && cart.deliveryMode?.startsWith('HomeExpress')) {
    // A standard bag takes any address: only its order is refused while it is still to go by express.
    const store = cart.usage === 'EXPRESS' ? storeServing(call, cart, address) : storeOfAddress(call, address);
    cart.store = store?.code;
  }
  // Only the id is kept, so whoever needs the address has to look it up again with knownAddress.
  cart[field] = id;
  return {};
}

export const deliveryCalls = {
  getAllDeliveryModesForCart: (call) => ({
    zoneDeliveryModeValues: deliveryOptions(call.market).map(({ code, type, zone, zoneName, country, name, fee }) => ({
      deliveryMode: { code, type, name: call.text(name) },
      zone: { code: zone, name: placeName(zoneName ?? zone.toUpperCase(), call.language) },
      zoneDeliveryModeValueName: call.text(name),
      value: call.price(fee),
      // Only included where orders may leave the market.
      supportedCrossBorderRegions: call.market.id === 'tvyhk' ? [{ isocode: country ?? call.market.country }] : [],
      active: true,
    })),
  }),
  // The same mode can be offered in several zones, so only the first entry of each code is kept.
  // getAllDeliveryModesForCart keeps them all, since it also names the zone.
  getDeliveryModeOfCart(call) {
    findCart(call);
    const modes = deliveryOptions(call.market).map(({ code, type, name }) => ({ code, type, name: call.text(name) }));
    return { deliveryModes: modes.filter(({ code }, at) => modes.findIndex((one) => one.code === code) === at) };
  },
  // Works in three stages: find the option, find a fitting store, then write both to the cart. The
  // refusals thrown here come before the first write, so a refused request leaves the old mode in
  // place. Keep new checks above the Object.assign.
  setDeliveryModeApi(call) {
    const { deliveryModeId, zoneCode, orderCountry, storeId, deliverySlot } = call.query;
    const cart = findCart(call);
    // Some screens send a mode without the market suffix of its code.
    const options = deliveryOptions(call.market).filter(
      ({ code }) => code.split('-')[0] === deliveryModeId?.split('-')[0],
    );
    // Lockers are home deliveries to a separate country, whatever the zone.
    const zone = (orderCountry === 'SF' ? orderCountry : zoneCode || orderCountry)?.toLowerCase();
    // A zone that the mode does not know falls back to the mode's first option. Only a mode that
    // is unknown or missing leaves no option and is refused.
    const option = options.find((one) => one.zone === zone) ?? options[0];
    if (!option) throw new Refusal('E110009', `Unknown delivery mode: ${deliveryModeId}`);
    const kind = kindOfStore(option);
    // In a standard bag that switches to home express, the address decides on the store. The cart
    // still has its old mode at this point, so the new mode and zone are passed in a copy.
    const home =
      option.type === 'HOME_EXPRESS' && cart.usage !== 'EXPRESS'
        ? deliveryAddressOf(call, { ...cart, deliveryMode: option.code, zone: option.zone })
        : undefined;
    const store = home ? storeServing(call, cart, home) : findStore(call.market.id, storeId || cart.store);
    // Refuses a store the caller named if it is unknown or of the wrong kind. One merely left over
    // on the cart is not refused but dropped below.
    if (storeId && kind && store?.kind !== kind) throw notFound('Store');
    if (storeId && store && option.type.includes('EXPRESS')) checkExpressStore(call, cart, store);
    // A store that is not valid for the new mode is removed.
    Object.assign(cart, {
      deliveryMode: option.code,
      zone: option.zone,
      store: store?.kind === kind ? store?.code : undefined,
    });
    // An express order always comes from one of the shops.
    if (option.type.includes('EXPRESS')) cart.store ??= storesOf(call.market.id, kind)[0]?.code;
    // Has to follow the changes above, because reaches is given the cart with its new mode, zone
    // and store. An address out of reach is removed while the mode stays, so another address must
    // then be chosen.
    const own = cart.deliveryAddress ? knownAddress(call, cart.deliveryAddress) : undefined;
    if (option.type === 'HOME_EXPRESS' && !reaches(call, cart, own)) cart.deliveryAddress = undefined;
    if (deliverySlot) cart.notes.timeslot = deliverySlot;
    return {};
  },
  // Clears the three fields that setDeliveryModeApi sets together. Address and time slot stay on
  // the cart.
  removeDeliveryModeApi(call) {
    Object.assign(findCart(call), { deliveryMode: undefined, zone: undefined, store: undefined });
    return {};
  },

  // Without a country all addresses are given; with one, addresses that name no country are left
  // out.
  getDeliveryAddress(call) {
    const { country } = call.query;
    return { addresses: memberAddresses(call).filter((address) => !country || address.country?.isocode === country) };
  },
  setDeliveryAddress: (call) => setAddress(call, call.query.addressId, 'deliveryAddress'),
  putAddressDeliveryAPI: (call) => setAddress(call, call.path.addressId, 'deliveryAddress'),
  setBillingAddress: (call) => setAddress(call, call.path.addressId, 'billingAddress'),
  removeDeliveryAddressOfCart: (call) => setAddress(call, undefined, 'deliveryAddress'),
  deleteAddressDeliveryAPI: (call) => setAddress(call, undefined, 'deliveryAddress'),

  // Two routes share this call. The one whose path ends in "List" gets an estimate for each mode,
  // the other a single one for the cart's mode.
  getEstimatedDeliveryTime: (call) =>
    call.path.baseSiteId && new URL(call.url).pathname.endsWith('List') ? estimatesByMode(call) : estimate(call),
  getAllTimeslotApi: (call) => ({ dateSlots: timeSlotsOf(call, findCart(call)) }),
  setTimeslotApi(call) {
    const cart = findCart(call);
    // The slot is assigned only after freeSlot has returned, so if that throws, the earlier choice
    // stays.
    cart.notes.timeslot = freeSlot(call, cart, call.body.id);
    return {};
  },
  removeTimeslotApi(call) {
    delete findCart(call).notes.timeslot;
    return {};
  },
} satisfies Calls;
