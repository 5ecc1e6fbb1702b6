import type { CartWsDTO } from '@/records/cart';
import { isCartsOption, isHighlighted, kindOf, sortedOptions } from '@/rules/bag/delivery-options';

const option = (code: string, type: string, zone = 'hk', active = true) => ({
  deliveryMode: { code, type },
  zone: { code: zone },
  active,
});
const cartOn = (code: string, type: string, zone: string, selectedZone = zone): CartWsDTO => ({
  deliveryMode: { code, type },
  deliveryZone: { code: zone },
  selectedZone: { code: selectedZone },
});

const offered = [
  option('CrossBorderHomeDelivery', 'HOME_XBORDER', 'cn'),
  option('SFLOCKER', 'SF_LOCKER'),
  option('CVSPickup', 'CVS_PICKUP'),
  option('FirstPickup', 'PICKUP_IN_STORE', 'north'),
  option('MacauPickupExpressDelivery', 'PICKUP_EXPRESS', 'mo'),
  option('LaterPickup', 'PICKUP_IN_STORE', 'south'),
  option('HomeExpressDelivery', 'HOME_EXPRESS'),
  option('IslandDelivery', 'HOME', 'islands', false),
  option('HomeDelivery', 'HOME'),
];

test.each([
  ['tvyhk', 'HomeDelivery LaterPickup CVSPickup SFLOCKER CrossBorderHomeDelivery'],
  ['tvysg', 'SFLOCKER HomeDelivery LaterPickup MacauPickupExpressDelivery CVSPickup CrossBorderHomeDelivery'],
])('the options of %s are merged and ordered', (market, codes) => {
  const sorted = sortedOptions(offered, { cart: {}, market, hasLockers: true });
  expect(sorted.map(({ deliveryMode }) => deliveryMode?.code).join(' ')).toBe(codes);
});

test('while the cart is set to Macau, lockers come first and are still lockers', () => {
  const cart = cartOn('MacauPickupExpressDelivery', 'PICKUP_EXPRESS', 'mo');
  const situation = { cart, market: 'tvyhk', hasLockers: true };
  const [first] = sortedOptions(offered, situation);
  expect([first?.deliveryMode?.code, first && kindOf(first, situation)]).toEqual(['SFLOCKER', 'locker']);
});

const home = option('HomeDelivery', 'HOME', 'west');

test.each([
  ['same mode and zone', 'tvysg', home, cartOn('HomeDelivery', 'HOME', 'west'), true, true],
  ['another zone', 'tvysg', home, cartOn('HomeDelivery', 'HOME', 'east'), false, false],
  ['another zone in Indonesia', 'tvyid', home, cartOn('HomeDelivery', 'HOME', 'east'), true, false],
  ['another selected zone in Malaysia', 'tvymy', home, cartOn('HomeDelivery', 'HOME', 'west', 'east'), false, true],
  ['express to the home', 'tvyhk', home, cartOn('HomeExpressDelivery', 'HOME_EXPRESS', 'west'), true, false],
  ['pickup anywhere', 'tvysg', option('P', 'PICKUP_IN_STORE'), cartOn('P', 'PICKUP_IN_STORE', 'east'), true, true],
  ['a locker', 'tvyhk', option('SFLOCKER', 'SF_LOCKER'), cartOn('HomeDelivery', 'HOME', 'sf'), true, true],
])('selected and scrolled to: %s', (_, market, card, cart, isTicked, isScrolledTo) => {
  const situation = { cart, market, hasLockers: true };
  expect([isHighlighted(card, situation), isCartsOption(card, situation)]).toEqual([isTicked, isScrolledTo]);
});
