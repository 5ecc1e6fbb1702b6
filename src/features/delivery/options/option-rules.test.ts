import { inMarket } from '@test/in-market';
import { freeLabel } from '@/rules/bag/amounts';
import { automaticChoice, EXPRESS, priceOf, STANDARD } from './option-rules';

test.each([
  ['express where it is possible', {}, EXPRESS],
  ['standard where it is not', { canChooseExpress: false }, STANDARD],
  ['nothing unless the page allows it', { refreshDeliveryOption: false }, undefined],
  ['nothing once a time slot is chosen', { hasTimeSlot: true }, undefined],
  ["nothing over the shopper's standard", { chosen: STANDARD }, undefined],
  ['express once only', { chosen: EXPRESS }, undefined],
  ['standard when the chosen express has become impossible', { chosen: EXPRESS, canChooseExpress: false }, STANDARD],
  ['standard once only', { chosen: STANDARD, canChooseExpress: false }, undefined],
] as const)('the row chooses %s', (_, changes, option) => {
  expect(automaticChoice({ refreshDeliveryOption: true, hasTimeSlot: false, canChooseExpress: true, ...changes })).toBe(
    option,
  );
});

const price = (value: number) => ({ value, formattedValue: `$${value}` });
const listed = (type: string, zone: string, value: number) => ({
  deliveryMode: { type },
  zone: { code: zone },
  value: price(value),
});
const zoneDeliveryModeValues = [
  listed('HOME', 'hk', 30),
  listed('HOME_EXPRESS', 'mo', 90),
  listed('HOME_EXPRESS', 'hk', 40),
  listed('PICKUP_EXPRESS', 'hk', 0),
];

test.each([
  ['HOME', 25, '$25', '$40'],
  ['HOME', 0, 'free', '$40'],
  ['HOME_EXPRESS', 35, '$30', '$35'],
  ['PICKUP_IN_STORE', 5, '$5', 'free'],
  ['PICKUP_EXPRESS', 5, 'free', '$5'],
])('a %s cart that costs %d shows %s and %s', (type, cost, ...prices) => {
  inMarket('tvyhk');
  const cart = { deliveryMode: { type }, selectedZone: { code: 'hk' }, deliveryCost: price(cost) };
  const shown = ([STANDARD, EXPRESS] as const).map((option) => priceOf(option, cart, { zoneDeliveryModeValues }));
  expect(shown).toEqual(prices.map((text) => (text === 'free' ? freeLabel() : text)));
});
