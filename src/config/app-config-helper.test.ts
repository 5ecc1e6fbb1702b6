import { fakeStore } from '@test/fake-store';
import { currentStore } from '@/store/current-store';
import { AppConfigHelper } from './app-config-helper';

function withEntries(entries: Record<string, string>) {
  const appConfigList = Object.entries(entries).map(([key, value]) => ({ key, value }));
  AppConfigHelper.initStore(fakeStore({ app: { appConfigList }, store: { region: 'tvyhk' } }));
}

test.each([
  ['tolvary://tvyhk/PDP/1', true],
  ['https://www.shop.example/p/1', true],
  ['HTTPS://WWW.SHOP.EXAMPLE?x=1', true],
  ['https://shop.example', true],
  ['https://pay.example:8443/x', true],
  // Parts of a trusted host, unknown hosts, and unknown hosts that imitate a trusted one
  ['https://op.example', false],
  ['https://example', false],
  ['HTTPS://evil.example', false],
  ['https://www.shop.example.evil.example', false],
  ['https://www.shop.example@evil.example', false],
  ['https://', false],
  ['', undefined],
])('%s is trusted: %p', (url, trusted) => {
  withEntries({ AVAILABLE_DOMAIN: 'https://www.shop.example/, pay.example' });
  expect(AppConfigHelper.isAvailableDomain(url)).toBe(trusted);
});

test.each([
  ['30', 30],
  ['12.9', 12],
  ['0', 60],
  ['-5', 60],
  ['soon', 60],
])('a reset time of "%s" is %i minutes', (value, minutes) => {
  withEntries({ DOC_2_US_CLEAR_CART_TIME: value });
  expect(AppConfigHelper.getVaz2UzClearCartTime()).toBe(minutes);
});

test('flags are case-sensitive, with one exception; without a list they are undefined', () => {
  withEntries({ CHECKOUT_EXPRESS_FD_NEWTAG: 'TRUE', IS_FGF_ENABLED: 'TRUE' });
  expect(AppConfigHelper.isNewTagDisplay_FD()).toBe(false);
  expect(AppConfigHelper.regionSupportFGF()).toBe(true);
  expect(AppConfigHelper.getSubscriptionTemplate()).toBe('');
  currentStore.keep(undefined);
  expect(AppConfigHelper.isNewTagDisplay_FD()).toBeUndefined();
});

test("VIP price: 4x promotions exclude it, 6x promotions grant it, otherwise the member's level decides", () => {
  const configuration = [
    { key: 'vop.4x.points.earned.promotion.id', value: '4' },
    { key: 'vop.6x.points.earned.promotion.id', value: '6' },
  ];
  AppConfigHelper.initStore(fakeStore({ appData: { configurationListWsDTO: { configuration } } }));
  const isVip = (ids: number[], member: boolean) =>
    AppConfigHelper.validPointrovePointPromoIsVIP(
      { pointPromotions: ids.map((promoNumber) => ({ promoNumber })) },
      member,
    );
  expect(isVip([6, 4], true)).toBe(false);
  expect(isVip([6], false)).toBe(true);
  expect([isVip([], true), isVip([], false)]).toEqual([true, false]);
});

test('the partner club calls back also after a failure, and the overlay is gone then', async () => {
  const store = fakeStore();
  AppConfigHelper.initStore(store);
  const answer = new Promise((resolve) => AppConfigHelper.getSubClubInfo(resolve));
  const [raised, request] = store.actions;
  expect(raised).toMatchObject({ type: 'IS_LOADING', isLoading: true });
  request?.onFailure(new Error('refused'));
  expect(await answer).toBeUndefined();
  expect(store.actions.at(-1)).toMatchObject({ type: 'IS_LOADING', isLoading: false });
});
