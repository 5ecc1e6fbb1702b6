import { findCart } from '../bag/find-cart';
import { inMarket } from '../bag/totals';
import type { Call, Calls } from '../call';
import { notFound, Refusal } from '../refusal';
import { deliveryOptions } from '../shop/delivery';
import { isoTime } from '../shop/prices';
import { findStore, storesOf } from '../shop/stores';
import { knownAddress, memberAddresses } from './addresses';

const hour = 3_600_000;

/** Homes and shops served by an express order get theirs within hours, all others in days. */
function estimate(call: Call) {
  const isExpress = findCart(call).deliveryMode?.includes('Express');
  const now = call.shop.now().getTime();
  const [from, to] = isExpress ? [1, 3] : [48, 96];
  return { startDate: isoTime(now + from * hour), endDate: isoTime(now + to * hour) };
}

function setAddress(call: Call, id: string | undefined, field: 'deliveryAddress' | 'billingAddress') {
  if (id && !knownAddress(call, id)) throw notFound('Address');
  findCart(call)[field] = id;
  return {};
}

export const deliveryCalls: Calls = {
  getAllDeliveryModesForCart: (call) => ({
    zoneDeliveryModeValues: deliveryOptions(call.market).map(({ code, type, zone, name, fee }) => ({
      deliveryMode: { code, type, name: call.text(name) },
      zone: { code: zone, name: zone.toUpperCase() },
      zoneDeliveryModeValueName: call.text(name),
      value: call.price(inMarket(call.market, fee)),
      supportedCrossBorderRegions: [],
      active: true,
    })),
  }),
  getDeliveryModeOfCart(call) {
    findCart(call);
    const modes = deliveryOptions(call.market).map(({ code, type, name }) => ({ code, type, name: call.text(name) }));
    return { deliveryModes: modes.filter(({ code }, at) => modes.findIndex((one) => one.code === code) === at) };
  },
  setDeliveryModeApi(call) {
    const { deliveryModeId, zoneCode, orderCountry, storeId, deliverySlot } = call.query;
    const cart = findCart(call);
    // Some screens name a mode without the market that its code ends in.
    const options = deliveryOptions(call.market).filter(
      ({ code }) => code.split('-')[0] === deliveryModeId?.split('-')[0],
    );
    const zone = (zoneCode || orderCountry)?.toLowerCase();
    const option = options.find((one) => one.zone === zone) ?? options[0];
    if (!option) throw new Refusal('E110009', `Unknown delivery mode: ${deliveryModeId}`);
    Object.assign(cart, { deliveryMode: option.code, zone: option.zone });
    if (storeId) cart.store = findStore(call.market.id, storeId)?.code;
    // An express order always comes from one of the shops.
    if (option.type.includes('EXPRESS')) cart.store ??= storesOf(call.market.id)[0]?.code;
    if (option.type === 'HOME') cart.store = undefined;
    if (deliverySlot) cart.notes.timeslot = deliverySlot;
    return {};
  },
  removeDeliveryModeApi(call) {
    Object.assign(findCart(call), { deliveryMode: undefined, zone: undefined, store: undefined });
    return {};
  },

  getDeliveryAddress: (call) => ({ addresses: memberAddresses(call) }),
  setDeliveryAddress: (call) => setAddress(call, call.query.addressId, 'deliveryAddress'),
  putAddressDeliveryAPI: (call) => setAddress(call, call.path.addressId, 'deliveryAddress'),
  setBillingAddress: (call) => setAddress(call, call.path.addressId, 'billingAddress'),
  removeDeliveryAddressOfCart: (call) => setAddress(call, undefined, 'deliveryAddress'),
  deleteAddressDeliveryAPI: (call) => setAddress(call, undefined, 'deliveryAddress'),

  getEstimatedDeliveryTime: (call) =>
    call.path.baseSiteId && new URL(call.url).pathname.endsWith('List')
      ? { entries: findCart(call).lines.map((_, entryNumber) => ({ entryNumber, ...estimate(call) })) }
      : estimate(call),
  getAllTimeslotApi(call) {
    const days = [1, 2, 3].map((ahead) =>
      new Date(call.shop.now().getTime() + ahead * 24 * hour).toISOString().slice(0, 10),
    );
    return {
      dateSlots: days.map((day) => ({
        key: day,
        value: {
          slots: [10, 14, 18].map((from) => ({
            id: `${day}-${from}`,
            startDate: `${day}T${from}:00:00Z`,
            endDate: `${day}T${from + 4}:00:00Z`,
          })),
        },
      })),
    };
  },
  setTimeslotApi(call) {
    findCart(call).notes.timeslot = call.body.id;
    return {};
  },
  removeTimeslotApi(call) {
    delete findCart(call).notes.timeslot;
    return {};
  },
};
