import { pickupChoice, type Situation } from './pickup-choice';

const option = (code: string, type: string, zone = 'hk') => ({ deliveryMode: { code, type }, zone: { code: zone } });
const offered = [
  option('MacauPickupExpressDelivery', 'PICKUP_EXPRESS', 'mo'),
  option('PickupExpressDelivery', 'PICKUP_EXPRESS'),
  option('PickupDelivery', 'PICKUP_IN_STORE'),
  option('SFLOCKER', 'SF_LOCKER'),
  option('CrossBorder3PL', 'THREEPL_XBORDER', 'cn'),
];
const storeIn = (isocode: string, pickupExpressEligible = true) => ({
  name: 'One',
  address: { country: { isocode } },
  pickupExpressEligible,
});
const plain: Situation = { params: {}, cart: {}, isExpressBag: false, offered };
const onExpress = { cart: { deliveryMode: offered[1]?.deliveryMode } };

test.each<[string, ReturnType<typeof storeIn>, Partial<Situation>, string | undefined]>([
  ['a standard bag', storeIn('HK'), {}, 'PickupDelivery'],
  ['the express bag', storeIn('HK'), { isExpressBag: true }, 'PickupExpressDelivery'],
  ['a checkout on express', storeIn('HK'), onExpress, 'PickupExpressDelivery'],
  ['the same at a slow store', storeIn('HK', false), onExpress, 'PickupDelivery'],
  [
    'the same from the bag',
    storeIn('HK'),
    { ...onExpress, params: { isDisableAutoToExpress: true } },
    'PickupDelivery',
  ],
  ['a store in Macau', storeIn('MO'), {}, 'MacauPickupExpressDelivery'],
  ['a store in Macau that is not served', storeIn('MO'), { offered: offered.slice(1) }, undefined],
  ['back from Macau', storeIn('HK'), { cart: { deliveryMode: offered[0]?.deliveryMode } }, 'PickupDelivery'],
  ['a locker', storeIn('HK'), { params: { isShowSFLocker: true, isCrossborder: 'SF' } }, 'SFLOCKER'],
  ['a counter across the border', storeIn('CN'), { params: { isCrossborder: 'CN' } }, 'CrossBorder3PL'],
])('%s', (_name, store, situation, code) => {
  expect(pickupChoice(store, { ...plain, ...situation })?.deliveryModeId).toBe(code);
});
