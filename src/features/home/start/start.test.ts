import { configured, homeStore } from '@test/home-store';
import { Platform } from 'react-native';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { requestHomeLayout } from '@/flows/home-layout';
import { Permissions } from '@/flows/permissions';
import { registerFeatures } from '@/navigation/features';
import { Interruptions } from '@/navigation/interruptions';
import { NavigationService } from '@/navigation/navigation-service';
import { NotificationService } from '@/platform/notifications';
import { MemberSession } from '@/session/member-session';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { checkExpressMode } from './express-mode';
import { runHomeStartTasks } from './home-start-tasks';
import { loadLayouts } from './layouts';
import { MainBanners } from './main-banners';
import { loadPopUps } from './pop-ups';
import { renewPushToken } from './push-messages';

jest.mock('@/platform/app-info', () => ({ ...jest.requireActual('@/platform/app-info'), appVersion: () => '2.10.0' }));
jest.mock('@/platform/biometry', () => ({ hasBiometry: async () => false }));
jest.mock('@/platform/notification-permission', () => ({ notificationsGranted: async () => true }));

const [HOME, EXPRESS, ADS] = ['GET_APP_DECORATE_LIST_HOME', 'GET_APP_DECORATE_LIST_EXPRESS', 'GET_ADVERTISEMENT_LIST'];
const settle = () => jest.advanceTimersByTimeAsync(0);
const signIn = () => jest.spyOn(MemberSession, 'isLogin').mockReturnValue(true);
let pushed: jest.SpyInstance;
let front: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  pushed = jest.spyOn(NavigationService, 'push').mockImplementation();
  front = jest.spyOn(NavigationService, 'currentRouteName').mockReturnValue('Home');
  const screen = async () => ({ default: () => null });
  const names = ['HomeAdPopupPage', 'HomeWhatsNewPage', 'ClaimRewardsPage', 'EarnRewardsPage'];
  registerFeatures([{ name: 'test', routes: Object.fromEntries(names.map((name) => [name, screen])) }]);
});

describe('layouts', () => {
  const standard = [{ configJson: '[{"config":{"enableTMP":true}}]' }];

  test.each([
    [true, [[{ standard }]]],
    [false, []],
  ])(
    'without the express layout, a first load (%s) shows the standard one, a later one nothing',
    async (isFirst, shown) => {
      const { answer, refuse, requests } = homeStore();
      const show = jest.fn();
      const outcome = loadLayouts(true, isFirst, show).catch(() => 'failed');
      await answer(HOME, standard);
      await refuse(EXPRESS);
      expect(await outcome).toBe('failed');
      expect(show.mock.calls).toEqual(shown);
      expect(requests('GET_CMS_PAGES')).toEqual([]);
    },
  );

  test("wait for a member's main banners, which are loaded once and kept", async () => {
    signIn();
    const { answer, requests } = homeStore();
    const show = jest.fn();
    loadLayouts(true, true, show);
    await answer(HOME, standard);
    const component = [{ banners: 'old' }, { banners: 'a b' }, {}];
    await answer('GET_CMS_PAGES', {
      contentSlots: { contentSlot: [{ slotId: 'MainBannerSlot', components: { component } }] },
    });
    expect(show).not.toHaveBeenCalled();
    await answer('GET_CMS_COMPONENTS', { component: [{ uid: 'a' }] });
    await answer(EXPRESS, []);
    expect(show).toHaveBeenLastCalledWith({ standard, express: [] });
    expect(requests('GET_CMS_COMPONENTS')).toMatchObject([{ componentIds: 'a,b' }]);
    expect(MainBanners.get()).toEqual([{ uid: 'a' }]);
  });

  test('are requested by the start, once, and again when somebody else has signed in since', async () => {
    const { answer, requests } = homeStore();
    const show = jest.fn();
    requestHomeLayout();
    await answer(HOME, []);
    await loadLayouts(false, true, show);
    expect(show).toHaveBeenCalledWith({ standard: [] });
    expect(requests(HOME)).toHaveLength(1);

    requestHomeLayout();
    jest.spyOn(MemberSession, 'getMemberNumber').mockReturnValue('another');
    loadLayouts(false, true, show);
    expect(requests(HOME)).toHaveLength(3);
  });

  test('show when the banners do not load', async () => {
    signIn();
    const show = jest.fn();
    const { answer, refuse } = homeStore();
    loadLayouts(false, true, show);
    await answer(HOME, standard);
    await refuse('GET_CMS_PAGES');
    expect(show).toHaveBeenCalledWith({ standard });
  });
});

describe('pop-ups', () => {
  const image = 'https://a.example/sale.png';
  const ad = (ladingTarget: string, type = 'FULL_SCREEN_AD') => ({ type, ladingTarget, image });
  const data = [
    ad('/A'),
    ad('/TINTLY'),
    ad('/REMCOUP/HELD'),
    ad('/REMCOUP/NEW'),
    ad('/B', 'FLOATING_POPUP_AD'),
    ad('/C'),
    { ...ad('/NO_PICTURE'), image: '' },
  ];
  const opened = () => pushed.mock.calls.map(([, params]) => params.redeemCouponId ?? params.data.ladingTarget);

  test('a guest gets the full-screen ones in order, except a try-on that the market lacks, and one without a picture', async () => {
    const { answer } = homeStore();
    loadPopUps();
    await answer(ADS, { data });
    expect(opened()).toEqual(['/A', 'HELD', 'NEW', '/C']);
  });

  test('what arrives after the shopper has left the home waits for their return, unless the home has loaded again', async () => {
    const { answer } = homeStore();
    for (const target of ['/OLD', '/NEW']) {
      front.mockReturnValue('Home');
      loadPopUps();
      front.mockReturnValue('ProductDetailPage');
      await answer(ADS, { data: [ad(target)] });
    }
    Interruptions.proceed();
    expect(opened()).toEqual([]);
    front.mockReturnValue('Home');
    Interruptions.proceed();
    expect(opened()).toEqual(['/NEW']);
  });

  test('a member gets no coupon that they already have', async () => {
    signIn();
    const { answer, requests } = homeStore({
      ecouponvouchers: { couponListWsDTO: { vouchers: [{ voucherCode: 'HELD' }] } },
    });
    loadPopUps();
    await answer(ADS, { data });
    const type = 'GET_USERS_USER_ID_COUPONS';
    for (const request of requests(type)) await answer(type, undefined, request);
    expect(opened()).toEqual(['/A', '/C', 'NEW']);
  });

  test('news show once, instead of advertisements, and neither on the first visit nor for a later version', async () => {
    jest.spyOn(BuConfigFlags, 'isEnableWhatsNewPage').mockReturnValue(true);
    const { answer, requests } = homeStore();
    const visit = async (appVersion?: string, publishTimeString?: string) => {
      loadPopUps();
      await settle();
      if (appVersion) await answer('GET_WHATS_NEW_LIST', { data: [{ appVersion, publishTimeString }] });
      return { news: pushed.mock.calls.length, advertisements: requests(ADS).length };
    };
    expect(await visit()).toEqual({ news: 0, advertisements: 0 });
    expect(await visit('2.9.0', '2025-03-01 10:00:00')).toEqual({ news: 1, advertisements: 0 });
    expect(await visit('2.9.0', '2025-03-01 10:00:00')).toEqual({ news: 1, advertisements: 1 });
    expect(await visit('2.11.0', '2025-04-01 10:00:00')).toEqual({ news: 1, advertisements: 2 });
    expect(await visit('2.10.0', '2025-04-01 10:00:00')).toEqual({ news: 2, advertisements: 2 });
  });

  test.each([
    [['DONE', 'CAN_CLAIM'], '2999-01-01', ['ClaimRewardsPage']],
    [['DONE'], '2999-01-01', ['EarnRewardsPage']],
    [['CAN_CLAIM'], '2000-01-01', []],
    [[], '2999-01-01', []],
  ])('missions %j until %s open %j', async (states, campaignEndDate, pages) => {
    signIn();
    jest.spyOn(BuConfigFlags, 'isMissionRewardsEnable').mockReturnValue(true);
    const { answer } = homeStore();
    loadPopUps();
    await answer('GET_MISSION_DETAILS', { missions: states.map((status) => ({ status })), campaignEndDate });
    expect(pushed.mock.calls.map(([name]) => name)).toEqual(pages);
  });
});

test('express without a destination asks for one once, and then falls back to the standard home page', async () => {
  const hasExpress = configured({ config: { homepage: { is_express_mode_enabled: true } } });
  const { store } = homeStore({ ...hasExpress, cart: { isExpressMode: true } });
  await checkExpressMode();
  await checkExpressMode();
  expect(pushed.mock.calls).toEqual([['SelectAddress', { isCheckout: true, isHomePageCall: true }]]);
  expect(store.getState().cart.isExpressMode).toBe(false);
});

test.each([true, false])("the phone's new push token is registered with the shopper's choice (%s)", async (choice) => {
  jest.spyOn(NotificationService, 'Configure').mockImplementation(async (onToken) => onToken({ token: 'new' }));
  await LocalStorage.saveItem(StorageKey.APP_PUSH_STATUS, choice);
  const { requests } = homeStore();
  await renewPushToken();
  await settle();
  expect(requests('REGISTER_TOKEN').map(Object.values)).toEqual([['REGISTER_TOKEN', 'apns', 'new', choice]]);
});

test('Android asks for the position at one start only, also when it is allowed for that time', async () => {
  homeStore();
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(Permissions, 'isLocationReadGranted').mockResolvedValue(false);
  jest.spyOn(Permissions, 'checkLocationPermission').mockImplementation(async (tell) => tell(false));
  const ask = jest.spyOn(Permissions, 'requestLocationPermission').mockResolvedValue();
  for (const _start of [1, 2]) {
    runHomeStartTasks();
    await settle();
  }
  expect(ask).toHaveBeenCalledTimes(1);
});

const guestsBag = { code: '1', guid: 'guid-1', userId: 'anonymous' };
test.each([
  ["a guest's, which may be gone", { ...guestsBag, totalUnitCount: 2 }, false, ['GET_ALL_CARTS']],
  ["a member's empty one", { code: '2', totalUnitCount: 0 }, true, ['GET_MINI_A_CART']],
  ["not a member's filled one", { code: '2', totalUnitCount: 2 }, true, []],
  ["not a guest's while a new sign-in loads the member's", { ...guestsBag, totalUnitCount: 0 }, true, []],
])('the start counts a bag again: %s', async (_whose, standard, isMember, expected) => {
  const { requests } = homeStore({
    cart: { cart: { tvyhk: { standard } } },
    user: { user: isMember ? { tvyhk: { access_token: 'token' } } : {} },
  });
  runHomeStartTasks();
  await settle();
  expect(['GET_ALL_CARTS', 'GET_MINI_A_CART'].filter((type) => requests(type).length > 0)).toEqual(expected);
});
