import { configured, homeStore } from '@test/home-store';
import { I18n } from '@/config/language/i18n';
import { currentDeliveryKind, deliveryTime, headerMessage } from './delivery-kind';

const homeExpress = { code: 'HomeExpressDelivery', type: 'HOME_EXPRESS' };

test("a guest's delivery type is their own choice, a member's that of the cart", () => {
  homeStore();
  expect(currentDeliveryKind(false, { deliveryMode: homeExpress }, 'PickupExpressDelivery')).toBe('CC');
  expect(currentDeliveryKind(false, {}, '')).toBe('HD');
  expect(currentDeliveryKind(true, { deliveryMode: homeExpress }, 'PickupExpressDelivery')).toBe('HD');
});

test('each type shows its own minutes, nearby homes a separate time, and a market without minutes none', async () => {
  homeStore(configured({ EXPRESS_MODE: { EXPRESS_ESIMATED_TIME_MIN_HDE: 121, EXPRESS_ESIMATED_TIME_MIN_CCE: 31 } }));
  await I18n.setI18nConfig();
  const near = { deliveryMode: homeExpress, pickupStore: { deliverySLA: 'zone1' } };
  expect(headerMessage('CC')).toContain('31');
  expect(headerMessage('cvs')).toContain('121');
  expect(deliveryTime('HD', {})).toContain('121');
  expect(deliveryTime('HD', near)).not.toContain('121');
  expect(deliveryTime('CC', near)).toContain('31');
  homeStore();
  expect(deliveryTime('CC', {})).toBe('');
});
