import type { ZoneDeliveryModeValue } from '@/records/cart';
import { DeliveryActions } from './actions';
import { initialState, reducer } from './slice';

const value = (mode: string, zone: string, name = mode): ZoneDeliveryModeValue => ({
  deliveryMode: { code: mode, type: 'HOME', name: mode },
  zone: { code: zone },
  zoneDeliveryModeValueName: name,
  value: { value: 30 },
});

const hkHome = value('HomeDelivery-tvyhk', 'hk');
const lockerA = value('HomeDelivery-tvyhk', 'sf', 'SF Locker');
const lockerB = value('HomeDelivery-tvyhk', 'sf', 'SF Station');
const asMode = {
  ...lockerA,
  deliveryMode: { code: 'SFLOCKER', type: 'SF_LOCKER', name: 'SF Locker' },
  zone: { code: 'hk' },
};
const jakarta = value('HomeDelivery', 'jakarta');
const bali = value('HomeDelivery', 'bali');
const pickup = value('PickupDelivery', 'jakarta');

test.each([
  ['Hong Kong with lockers', 'tvyhk', true, [], [hkHome, lockerA, lockerB], [hkHome, asMode, lockerB]],
  ['Hong Kong without lockers', 'tvyhk', false, [], [hkHome, lockerA, lockerB], [hkHome]],
  [
    'Indonesia, one value for each mode of the cart, in its order',
    'tvyid',
    false,
    ['PickupDelivery', 'HomeDelivery', 'PickupDelivery', 'Unknown'],
    [jakarta, bali, pickup],
    [pickup, jakarta],
  ],
  ['Indonesia, modes of the cart unknown', 'tvyid', false, [], [jakarta, bali], [jakarta, bali]],
  ['Singapore', 'tvysg', true, ['HomeDelivery'], [jakarta, lockerA], [jakarta, lockerA]],
])('%s', (_market, baseSiteId, isSFLockerEnable, cartModes, answered, offered) => {
  const deliveryModes = cartModes.map((code) => ({ code }));
  const cart = reducer(initialState, DeliveryActions.getDeliveryModeOfCartSuccess({ deliveryModes }));
  const data = { zoneDeliveryModeValues: answered };
  const state = reducer(
    cart,
    DeliveryActions.getAllDeliveryModesForCartSuccess({ data, baseSiteId, isSFLockerEnable }),
  );
  expect(state.allDeliveryModes?.zoneDeliveryModeValues).toEqual(offered);
});
