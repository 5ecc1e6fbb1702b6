import { fakeStore } from '@test/fake-store';
import { startStore } from '@test/server';
import { Platform } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { KeyValue } from '@/platform/key-value';
import { vendorRecord } from '@/platform/vendor-record';
import { currentStore } from '@/store/current-store';
import { LoginActions } from '@/store/login/actions';
import { StoreActions } from '@/store/store/actions';
import { AlgoliaInsights } from './algolia-insights';
import { AppsFlyerTracker } from './apps-flyer-tracker';
import { ignoreCaughtErrors } from './crash-reporting';
import { FacebookEventLog } from './facebook-event-log';
import { OmniChatTracker } from './omni-chat-tracker';
import { getSocialProofMessaging, roundUpToNearest } from './social-proof';

const store = fakeStore();
const enter = (region: string, language: string, more = {}) => {
  store.state.store = { region, language };
  Object.assign(store.state, more);
};
beforeAll(() => {
  currentStore.keep(store);
  jest.spyOn(I18n, 'translate').mockImplementation((key) => ` ${key.split('_').pop()}`);
});
beforeEach(() => {
  vendorRecord.clear();
  store.actions.length = 0;
});

test.each([
  ['en-HK', 3, '3'],
  ['en-HK', 7, '10'],
  ['en-HK', 12, '10+'],
  ['en-HK', 15, '20'],
  ['en-HK', 149, '100+'],
  ['en-HK', 150, '200'],
  ['en-HK', 1234, '1 thousand+'],
  ['en-HK', 15_000, '20 thousand'],
  ['zh-HK', 15_000, '2 tenThousand'],
])('in %s %d others are "%s"', (language, count, text) => {
  enter('tvyhk', language);
  expect(roundUpToNearest(count)).toBe(text);
});

test('the social proof is the first message of its type, with its counts', () => {
  enter('tvyhk', 'en-HK');
  const message = { messageType: 'QPH', meesagePattern: '{0} of {1} bought it', messageParams: [1234, 2000] };
  expect(getSocialProofMessaging({ socialMessages: [{ messageType: 'X' }, message] })).toBe(
    '1 thousand+ of 2 thousand bought it',
  );
  expect(getSocialProofMessaging({ socialMessages: [{ messageType: 'X' }] })).toBe('');
});

test('search insights identify the device by one token, in every event and session', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  enter('tvyth', 'th-TH', { search: { algoliaSearchIndex: { algoliaApiKey: 'key' } } });
  await Promise.all([
    AlgoliaInsights.sendEventProductView('index', 'o1', 'q1', 1),
    AlgoliaInsights.sendEventCategory('index', 'Face'),
  ]);
  const [seen, category] = vendorRecord.of('searchInsights').map(({ values }) => values);
  expect(seen).toEqual([expect.stringMatching(/^aOS[\da-f]{8}-[\da-f]{4}-4/), 'index', 'ProductView', 'o1', 'q1', 1]);
  expect(category?.[0]).toBe(seen?.[0]);
  expect(seen?.[0]).toBe(`aOS${await KeyValue.read('ALGOLIA_UUID')}`);
  expect(JSON.stringify(vendorRecord.of())).not.toContain('"key"');
  jest.replaceProperty(Platform, 'OS', 'ios');
});

test('the filter’s fields depend on language and market', () => {
  enter('tvyth', 'th-TH');
  const fields = AlgoliaInsights.getFilterAttribute();
  expect(fields.slice(0, 4)).toEqual(['category_lv1_th', 'brand_th', 'promo_th', 'memberPrice']);
  expect(fields[fields.indexOf('storepickupallowed') + 1]).toBe('xBorder');
  enter('tvymy', 'en-MY');
  expect(AlgoliaInsights.getFilterAttribute()).not.toContain('xBorder');
});

test('the social network gets an order with its content', () => {
  const entries = [
    { product: { code: 'A' }, quantity: 2 },
    { product: { code: 'B' }, quantity: 1 },
  ];
  FacebookEventLog.sendCheckoutThankyouEventLog({ code: '1', entries });
  FacebookEventLog.sendCheckoutThankyouEventLog({ code: '2' });
  const contents = vendorRecord
    .of('socialEvents')
    .map(({ values }) => (values[2] as Record<string, string>).fb_content);
  expect(contents).toEqual(['[{"id":"A", "quantity":2}, {"id":"B", "quantity":1}]', '']);
});

test('the chat gets the device’s user once, and only in markets that use it', () => {
  const isEnabled = jest.spyOn(BuConfigFlags, 'isEnableOmniChat').mockReturnValue(false);
  enter('tvytw', 'zh-TW', { profile: { hashedId: 'h1' } });
  OmniChatTracker.sendOmniTrafficSource({ utmSource: 'mail' });
  expect(store.actions).toEqual([]);
  isEnabled.mockReturnValue(true);
  OmniChatTracker.postOmniAddToCart('Foam', 'Face', 'BP_1', 20, '2', {});
  OmniChatTracker.postOmniCheckout({});
  expect(store.actions.map(({ payload }) => payload.event)).toEqual(['member_mapping', 'add_to_cart', 'checkout']);
  expect(store.actions[1]?.payload).toMatchObject({ hashed_Id: 'h1', quantity: 2, value: 20 });
});

test('errors that the app caught are not reported as crashes', () => {
  const event = (handled: boolean) => ({ exception: { values: [{ mechanism: { handled } }] } });
  expect(ignoreCaughtErrors(event(true))).toBeNull();
  expect(ignoreCaughtErrors(event(false))).not.toBeNull();
});

test('the attribution service knows the member of the market, whatever way they came or went', () => {
  const { store: app } = startStore();
  AppsFlyerTracker.initStore(app);
  const enterAs = (baseSiteId: string, memberNumber: string) =>
    app.dispatch(LoginActions.setUserProfile({ baseSiteId, loyaltyInformation: { memberNumber } }));
  enterAs('tvyhk', '77');
  app.dispatch(StoreActions.setRegion('tvysg'));
  enterAs('tvysg', '88');
  app.dispatch(LoginActions.clearUserTokenAndProfile({ baseSiteId: 'tvysg' }));
  app.dispatch(StoreActions.setRegion('tvyhk'));
  const told = vendorRecord.of('attribution').filter(({ operation }) => operation === 'setCustomerUserId');
  expect(told.map(({ values }) => values[0])).toEqual(['77', '', '88', '', '77']);
});
