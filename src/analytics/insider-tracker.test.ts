import { fakeStore } from '@test/fake-store';
import { DevicePermissions, type PermissionState } from '@/platform/permissions';
import { vendorRecord } from '@/platform/vendor-record';
import type { BuConfig } from '@/records/app-config';
import { currentStore } from '@/store/current-store';
import { InsiderTracker } from './insider-tracker';

jest.mock('@/platform/notification-permission', () => ({ notificationsGranted: async () => true }));
jest.mock('@/platform/permissions', () => ({ DevicePermissions: { check: jest.fn(), ask: jest.fn() } }));

const enter = (INSIDER: object = {}, profile?: object) =>
  currentStore.keep(
    fakeStore({
      store: { region: 'tvyhk', language: 'en-HK' },
      app: { buConfigList: { tvyhk: { INSIDER } as BuConfig } },
      user: { user: profile ? { tvyhk: {} } : {}, userProfile: { tvyhk: profile ?? null } },
    }),
  );
const asked = (operation: string) =>
  vendorRecord
    .of('crm')
    .filter((call) => call.operation === operation)
    .map(({ values }) => values);

beforeEach(() => vendorRecord.clear());

test('an event accepts texts, numbers and lists that are not empty', () => {
  enter();
  InsiderTracker.sendEvent('seen', { a: '', b: 0, c: 'text', d: ['x'], e: true, f: 2 });
  InsiderTracker.sendEvent('bare', null);
  expect(asked('event')).toEqual([
    ['seen', { c: 'text', d: ['x'], f: 2 }],
    ['bare', {}],
  ]);
});

test('a product without pictures, codes and discount', () => {
  enter();
  const product = { code: '', productCode: 'BP_2', name: 'Soap', ovraPrice: { value: 10, currencyIso: 'HKD' } };
  const format = InsiderTracker.formatInsiderProductData;
  const sold = format(product, 'confirmation_page_view', [], 3);
  expect(sold.productMustMap).toMatchObject({ product_id: 'BP_2', image_url: '-', unit_price: 10, currency: 'HKD' });
  expect([sold.quantity, sold.salePrice]).toEqual([3, undefined]);
  expect(format({ ...product, ovraMarkDownPrice: { value: 8 } }, 'product_detail_page_view').salePrice).toBe(8);
  expect(format(null).productMustMap).toEqual({});
});

test.each([
  [true, 1],
  ['true', 0],
  [undefined, 0],
])('with the cart reminder set to %j, %d additions are reported', (CART_REMINDER, times) => {
  enter({ CART_REMINDER });
  InsiderTracker.addToCart({ code: 'BP_1' });
  expect(asked('itemAddedToCart')).toHaveLength(times);
});

test('the member’s attributes are sent, without an invalid birthday; a guest has none', () => {
  const member = {
    loyaltyInformation: { memberNumber: '77' },
    defaultAddress: { firstName: 'Mei', gender: 'FEMALE' },
    userGroups: [{ uid: 'member' }],
  };
  enter({}, { ...member, personalInformation: { dateOfBirth: 'unknown' } });
  InsiderTracker.setMemberProfileCustomAttribute();
  expect(asked('login')).toEqual([[{ userId: '77', custom: '77' }]]);
  expect(asked('setGender')).toEqual([[1]]);
  expect(asked('setBirthday')).toEqual([]);
  expect(asked('setAttribute')).toContainEqual(['member_type', 'member']);
  vendorRecord.clear();
  enter();
  InsiderTracker.setMemberProfileCustomAttribute();
  expect(asked('setAttribute')).toContainEqual(['member_type', 'guest']);
  expect(asked('setAttribute')).toContainEqual(['first_name', '']);
});

test('each start applies the answer about tracking before the service starts, and never asks', async () => {
  enter();
  const start = async (answer: PermissionState) => {
    vendorRecord.clear();
    jest.mocked(DevicePermissions.check).mockResolvedValue(answer);
    await InsiderTracker.resumeInsider();
    return vendorRecord.of('crm').map(({ operation, values }) => [operation, values[0]]);
  };
  const switches = (isOn: boolean) =>
    ['enableIpCollection', 'enableLocationCollection', 'enableCarrierCollection'].map((name) => [name, isOn]);
  expect((await start('blocked')).slice(0, 4)).toEqual([...switches(false), ['init', expect.anything()]]);
  expect(await start('granted')).toEqual(switches(true));
  // Not asked yet.
  expect(await start('denied')).toEqual([]);
  expect(DevicePermissions.ask).not.toHaveBeenCalled();
});
