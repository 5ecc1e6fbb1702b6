import { inMarket } from '@test/in-market';
import { I18n } from '@/config/language/i18n';
import { currentDeliveryKind, deliveryTime, headerMessage } from './delivery-kind';

const EXPRESS_MODE = {
  EXPRESS_ESIMATED_TIME_MIN_HDE: 121,
  EXPRESS_ESIMATED_TIME_MIN_CCE: 31,
  EXPRESS_ESIMATED_OPEN_TIME: '10:00',
  EXPRESS_ESIMATED_CLOSE_TIME: '22:00',
};
const at = (time: string) => Date.parse(`2026-05-11T${time}+08:00`);
const toHome = { deliveryMode: { code: 'HomeExpressDelivery', type: 'HOME_EXPRESS' } };
const near = { ...toHome, pickupStore: { deliverySLA: 'zone1' } };
const outOfReach = { ...toHome, deliveryAddress: { isHomeExpressDeliverySupported: false } };

beforeAll(() => {
  inMarket('tvyhk', { config: { EXPRESS_MODE } });
  return I18n.setI18nConfig();
});

test("a guest's delivery type is their own choice, a member's that of the cart", () => {
  expect(currentDeliveryKind(false, toHome, 'PickupExpressDelivery')).toBe('CC');
  expect(currentDeliveryKind(false, {}, '')).toBe('HD');
  expect(currentDeliveryKind(true, toHome, 'PickupExpressDelivery')).toBe('HD');
});

test.each([
  ['at noon', '12:00', {}, /within 121 minutes/, /within 31 minutes/, 'in 121 min', 'in 31 min'],
  ['when only home delivery waits', '20:30', {}, /open.* 12:01/, /within 31 minutes/, '', 'in 31 min'],
  ['at night', '23:00', {}, /open.* 12:01/, /open.* 10:31/, '', ''],
  ['for a home nearby', '12:00', near, /within 121 minutes/, /within 31/, 'Next delivery run', 'in 31 min'],
  ['out of reach', '12:00', outOfReach, /not reach/, /not reach/, '', 'in 31 min'],
])('what the header says about both kinds %s', (_, time, cart, home, pickup, homeTime, pickupTime) => {
  expect(headerMessage('HD', cart, at(time))).toMatch(home);
  expect(headerMessage('CC', cart, at(time))).toMatch(pickup);
  expect(deliveryTime('HD', cart, at(time))).toBe(homeTime);
  expect(deliveryTime('CC', cart, at(time))).toBe(pickupTime);
});

test('a market without configured minutes names none', () => {
  inMarket('tvyhk');
  expect([headerMessage('HD', {}, at('12:00')), deliveryTime('CC', {}, at('12:00'))]).toEqual(['', '']);
});
