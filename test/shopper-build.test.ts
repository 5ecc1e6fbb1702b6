/*
 * Checks what the app offers when it is built for shoppers. The environment variable is set before
 * the tests run, and the tests load app modules with dynamic imports, so a module first loaded
 * there already sees the production value. Some tests ask the loaded modules, others search the
 * source text through `filesWith`.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { recordingStore } from '@test/recording-store';
import { Platform } from 'react-native';

const environment = process.env.EXPO_PUBLIC_APP_ENVIRONMENT;
beforeAll(() => {
  // A static import of an app module at the top of the file would run before this line.
  process.env.EXPO_PUBLIC_APP_ENVIRONMENT = 'hk_prod';
});
afterAll(() => {
  process.env.EXPO_PUBLIC_APP_ENVIRONMENT = environment;
});

test('a build for shoppers opens no page of developers and tests, by any link or name', async () => {
  const { features } = await import('@/features');
  const names = features.flatMap(({ routes = {}, links = [] }) => [
    ...Object.keys(routes),
    ...links.map(({ token }) => token),
  ]);
  // An empty or shortened list would pass the next check without proving anything, so the size is
  // checked first.
  expect(names.length).toBeGreaterThan(200);
  // 'Debug' and the like are found anywhere in a name, 'Sample' just at the start, and
  // 'CouponListPage' as the whole name.
  expect(names.filter((name) => /Debug|DEBUG|Double|Gallery|Trial|Test|^Sample|^CouponListPage$/.test(name))).toEqual(
    [],
  );
  // The feature itself stays in the list, but with no routes and no links.
  expect(features.find(({ name }) => name === 'debug')).toEqual({ name: 'debug' });
});

test('TalkBack reads the text of a control, not its test identifier', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { TestIds } = await import('@/ui/test-ids');
  expect(TestIds.testID(TestIds.homePageTopTabBar)).toEqual({ testID: 'homePageTopTabBar' });
});

const src = join(__dirname, '../src');
const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter(
  (file) => /\.tsx?$/.test(file) && !/\.test\.tsx?$/.test(file),
);
/**
 * Sorting makes the result independent of the order in which the folder is read. A pattern must
 * not have the `g` flag, because it is reused for all files.
 */
const filesWith = (pattern: RegExp) =>
  files.filter((file) => pattern.test(readFileSync(join(src, file), 'utf8'))).sort();

test('test settings reach the app through `testSetting` only, which shopper builds do not contain', async () => {
  const { testSetting } = await import('@/basics/test-setting');
  // The setting is really present here, so undefined below means that it was ignored. Nothing
  // removes it, so it is still set in the tests that follow.
  Object.assign(globalThis, { paymentDoubles: { wallet: 'paid' } });
  expect(testSetting('paymentDoubles')).toBeUndefined();
  // The other two need the browser's page and its speech recognition.
  expect(filesWith(/[(=] ?(globalThis|window|global) as |Reflect\.get\((globalThis|window|global)/)).toEqual([
    'basics/test-setting.ts',
    'platform/not-loaded.web.ts',
    'platform/speech.web.ts',
  ]);
});

test('the maps service itself is asked for the address under a pin', async () => {
  const { httpClients } = await import('@/network/http-clients');
  expect(httpClients.mapsApi.defaults.baseURL).toBe('https://maps.googleapis.com');
});

test('no vendor is simulated for shoppers', async () => {
  const { TolvaryPay } = await import('@/platform/card-kit/tolvary-pay');
  const { FacebookLogin } = await import('@/platform/facebook-login');
  expect([TolvaryPay(), FacebookLogin.isAvailable()]).toEqual([undefined, false]);
  const doubles = files.filter((file) => /double/i.test(file) && file.startsWith('platform/'));
  // Guards the next check, which would hold for an empty list as well.
  expect(doubles.length).toBeGreaterThan(2);
  // A double must contain at least one of these three calls; those without any are listed.
  expect(
    doubles.filter((file) => !filesWith(/isProductionBuild\(\)|testSetting\(|paymentDoubles\(\)/).includes(file)),
  ).toEqual([]);
});

test.each([
  [{ code: 'CyberSourceVisa', name: 'Apple Pay' }, 'ewallet_device_notsupport_applypay_label'],
  [{ code: 'AndroidPayVisa', name: 'Android Pay' }, 'checkout_payment_googlePay_not_ready'],
  [{ code: 'Alipay' }, 'checkout_payment_notAvailable'],
  [{ code: 'MoMoPay' }, 'checkout_payment_notAvailable'],
  [{ paymentModeDisplayGroup: 'CATHAYBANKFULLONECLICK' }, 'tolvaryPay_error_unavailable'],
])('without its kit, %j says that it is not available, and no order is placed', async (mode, message) => {
  const { Dialogs } = await import('@/alerts/dialogs');
  const { I18n } = await import('@/config/language/i18n');
  const { checkoutPayment, ownFlowOf } = await import('@/features/payment');
  const store = recordingStore();
  const told: string[] = [];
  // A message may come through this dialog or through `failCallback`; both end up in `told`.
  jest.spyOn(Dialogs, 'showLocal').mockImplementation((key) => void told.push(key));
  await checkoutPayment({
    cartData: { amountToPay: { value: 1 } },
    paymentModelList: [],
    terms: '',
    orderPayload: { cardId: '1' },
    ...ownFlowOf(mode),
    // Stands after the spread, so that the flow of the payment mode cannot replace it.
    failCallback: (error) => void told.push(error.getMessage()),
  });
  // The dialog gives a key and the callback may give the translated text, so either is accepted.
  // Silence joins to an empty text and two messages to 'a,b', so neither case matches the expected
  // message.
  expect([message, I18n.translate(message)]).toContain(told.join());
  expect(store.last('PLACE_ORDER_CHECKOUT')).toBeUndefined();
});
