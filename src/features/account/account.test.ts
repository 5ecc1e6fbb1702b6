import { inMarket } from '@test/in-market';
import { FaEventLog } from '@/analytics/fa-event-log';
import { InsiderTracker } from '@/analytics/insider-tracker';
import { NavigationService } from '@/navigation/navigation-service';
import { MemberType } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import { handleSignup } from './bar/sign-up-entry';
import { countReady, countUnread, statutoryStatus, tierBar } from './info/figures';
import { tillNumber } from './member-card/till-number';
import { myOrderBlock, othersBlock, toolsBlock } from './menu/entries';
import { badgeText, type MenuBlock, pressEntry, shownEntries } from './menu/entry';

const { guest, member, elite } = MemberType;
let opened: unknown[][];
let reported: jest.SpyInstance;

beforeEach(() => {
  opened = [];
  const open = (...call: unknown[]) => void opened.push(call);
  jest.spyOn(NavigationService, 'navigate').mockImplementation(open);
  jest.spyOn(NavigationService, 'push').mockImplementation(open);
  jest.spyOn(InsiderTracker, 'sendEvent').mockImplementation();
  reported = jest.spyOn(FaEventLog, 'sendFAEventLog').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('the counters include unread messages and usable vouchers, regardless of case', () => {
  expect(countUnread([{ status: 'UNREAD', count: 3 }, { status: 'read', count: 5 }, { status: 'unread' }])).toBe(3);
  expect(countReady(['ready', 'READY', 'USED', undefined].map((status) => ({ status })))).toBe(2);
  expect([undefined, 0, 42, 99, 100].map(badgeText)).toEqual(['', '', '42', '99', '99+']);
});

test('SC is listed before PWD, whatever the order of the groups', () => {
  expect(statutoryStatus([{ uid: 'personwithdisability' }, {}, { uid: 'seniorcitizen' }])).toBe('SC/PWD');
  expect(statutoryStatus([{ uid: 'member' }])).toBe('');
});

test.each([
  [member, '2031-12-31', 500, true],
  [elite, '2031-12-31', 500, false],
  [elite, '2030-12-31', 500, true],
  [member, '2030-12-31', undefined, false],
])('in 2030 the tier bar of %s until %s with a threshold of %s shows: %s', (type, tierEndDate, value, shows) => {
  const tier = { tierEndDate, tierThreshold: { value }, qualPeriodSpendingAmount: { value: 0 } };
  expect(Boolean(tierBar(tier as never, type, 2030))).toBe(shows);
});

test.each([
  ['tvytw', '123', '993123'],
  ['tvyhk', '123', '123'],
  ['tvytw', '', 'M1'],
])('the till of %s reads the card "%s" as %s', (market, cardNumber, expected) => {
  expect(tillNumber({ cardNumber, memberNumber: 'M1' }, market)).toBe(expected);
});

test.each([
  ['tvyhk', true, 'Registers'],
  ['tvyvn', false, 'VerifyMobile'],
  ['tvysg', true, 'SignUpLanding_SG'],
  ['tvysg', false, 'JoinNowPresent'],
  ['tvymy', true, 'VerifyMobile'],
])('a guest of %s (combined flow: %s) signs up on %s', (market, isCombined, route) => {
  inMarket(market, { config: { REGISTRATION: { IS_ACTIVITY_MEMBER_CARD_NEW_FLOW_ENABLED: isCombined } } });
  handleSignup();
  expect(opened.map(([name]) => name)).toEqual([route]);
});

describe('the menu', () => {
  const subscriptions = { MYACCOUNT: { ENABLE_SUBSCRIPTION: true } };

  test.each([
    ['latestCatalog', 'tvyhk', member, {}, false],
    ['bmiBmr', 'tvyid', member, {}, false],
    ['videoShare', 'tvytw', guest, {}, true],
    ['videoShare', 'tvysg', guest, {}, false],
    ['aboutTolvary', 'tvysg', member, {}, true],
    ['aboutTolvary', 'tvysg', member, { MYACCOUNT: { SHOW_ABOUTTOLVARY: false } }, false],
    ['aboutTolvary', 'tvysg', guest, {}, false],
    ['subscription_title', 'tvyhk', member, subscriptions, false],
  ])('%s in %s for a %s with %j: %s', (name, market, type, config, shows) => {
    inMarket(market, { config, orderHistory: { subscriptionHistoryList: { orders: [] } } });
    const entries = [myOrderBlock, toolsBlock, othersBlock].flatMap((block) =>
      shownEntries(block, type, currentStore.state() as RootState),
    );
    expect(entries.some(({ label }) => label.endsWith(name))).toBe(shows);
  });

  const press = (block: MenuBlock, name: string) => {
    for (const entry of block.entries) if (entry.label.endsWith(name)) pressEntry(block, entry);
  };

  test.each([
    ['videoShare', 'VideoShare'],
    ['bmiBmr', 'my_account_bmibmr'],
    ['latestCatalog', 'LatestCatalogIndex'],
    ['followUs', 'FollowUs'],
    ['contactUs', 'my_account_contactus'],
  ])('in Taiwan %s opens %s', (name, route) => {
    inMarket('tvytw');
    for (const block of [toolsBlock, othersBlock]) press(block, name);
    expect(opened).toEqual([[route]]);
  });

  test('a web page opens, and is reported, only if the content defines it', () => {
    inMarket('tvysg', { app: { staticContentList: [{ key: 'blog', value: 'https://example.com/blog?lang=en' }] } });
    // Its address is looked for again, which nobody answers here.
    jest.useFakeTimers();
    press(othersBlock, 'faq');
    jest.useRealTimers();
    press(toolsBlock, 'blog');
    const url = 'https://example.com/blog?lang=en&appwebview=true';
    expect(opened).toEqual([['Webview', expect.objectContaining({ url })]]);
    expect(reported.mock.calls.map(([event]) => event)).toEqual(['my_account_tools_function']);
  });

  test.each([
    ['ORACLE', 'Webview', 0],
    ['Zendesk', 'live_chat', 1],
  ])('the chat by %s opens %s', (method, route, events) => {
    inMarket('tvysg', { config: { LIVECHAT: { VALUE: [method], ORACLE_URL: 'https://example.com/chat' } } });
    press(toolsBlock, 'liveChat');
    expect(opened.map(([name]) => name)).toEqual([route]);
    expect(reported).toHaveBeenCalledTimes(events);
  });
});
