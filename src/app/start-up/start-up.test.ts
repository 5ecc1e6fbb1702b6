import type { Span } from '@/platform/crash-service';
import type { BuConfigList } from '@/records/app-config';
import type { Destination } from './start-up';
import { type StartUpServices, startUp } from './start-up';
import { areTermsNew } from './terms';

/** Services that all work; `order` lists what was asked for, `spans` the measured steps. */
function working(changes: Partial<StartUpServices> = {}) {
  const order: string[] = [];
  const spans: string[] = [];
  const trace: Span = {
    finish: () => undefined,
    startChild(name) {
      spans.push(name);
      return trace;
    },
  };
  const answer =
    <T>(name: string, value: T) =>
    async () => {
      order.push(name);
      return value;
    };
  const services: StartUpServices = {
    isInFront: () => true,
    trace,
    firstLaunch: async () => undefined,
    findUpdate: async () => undefined,
    prepareWelcome: answer('welcome', { route: 'Welcome' }),
    isOnline: answer('online', true),
    isUnderMaintenance: answer('maintenance', false),
    forgetMember: () => order.push('member'),
    loadAppConfig: answer('app config', null),
    hasAppConfig: () => true,
    passWaitingRoom: answer('waiting room', null),
    loadBuConfig: answer('market config', null),
    hasBuConfig: () => true,
    initialiseApp: answer('initialise', null),
    loadBaseStores: () => order.push('base stores'),
    findNewTerms: answer('terms', undefined),
    ...changes,
  };
  return { services, order, spans };
}
const refused = async () => {
  throw new Error('refused');
};
const failPage = (pageType: string) => ({ route: 'SplashFailPage', params: { pageType, isFromSplash: true } });
const serverError = failPage('SPLASH_FAIL_PAGE_TYPE_API_ERROR');

test('a start loads everything in order and ends in the shop', async () => {
  const { services, order, spans } = working();
  expect(await startUp(services)).toEqual({ route: 'Main' });
  expect(order).toEqual([
    'online',
    'maintenance',
    'member',
    'app config',
    'waiting room',
    'market config',
    'initialise',
    'base stores',
    'terms',
  ]);
  expect(spans).toEqual([
    '_checkNetwork',
    'getMaintenanceInfo',
    '_onGetMaintenanceInfoSuccess',
    'getAppConfigList',
    '_onGetAppConfigListSuccess',
    '_checkForceUpdate',
    'getBuConfig',
    'appInit',
    'getBuTermsAgreement',
  ]);
});

const terms: Destination = { route: 'TermsAgreement', params: {} };
test.each<[string, Partial<StartUpServices>, object]>([
  ['offline', { isOnline: async () => undefined }, failPage('SPLASH_FAIL_PAGE_TYPE_NO_NETWORK')],
  ['maintenance', { isUnderMaintenance: async () => true }, failPage('SPLASH_FAIL_PAGE_TYPE_MAINTENANCE')],
  ['no word on maintenance', { isUnderMaintenance: refused }, serverError],
  ['no app config, but a stored one', { loadAppConfig: refused }, { route: 'Main' }],
  ['no app config at all', { loadAppConfig: refused, hasAppConfig: () => false }, serverError],
  ['no market config, but a stored one', { loadBuConfig: refused }, { route: 'Main' }],
  ['no market config at all', { loadBuConfig: refused, hasBuConfig: () => false }, serverError],
  ['no initialisation', { initialiseApp: refused }, serverError],
  ['no terms', { findNewTerms: refused }, { route: 'Main' }],
  ['new terms', { findNewTerms: async () => terms }, terms],
])('a start with %s', async (_, changes, destination) => {
  expect(await startUp(working(changes).services)).toEqual(destination);
});

test('a start that another page has replaced sends no more requests and opens nothing', async () => {
  let isInFront = true;
  const { services, order } = working({
    isInFront: () => isInFront,
    loadAppConfig: async () => {
      isInFront = false;
      throw new Error('503');
    },
  });
  expect(await startUp(services)).toBeUndefined();
  expect(order).toEqual(['online', 'maintenance', 'member']);
});

test.each([
  [{ versionNo: '3', displayFlag: 'on' }, 2, true],
  [{ versionNo: '3', displayFlag: 'on' }, 3, false],
  [{ versionNo: 0, displayFlag: 'on' }, 0, true],
  [{ versionNo: 3, displayFlag: 'OFF' }, 2, false],
  [{ versionNo: 3 }, undefined, false],
  [{ versionNo: '4th draft', displayFlag: 'on' }, undefined, false],
  [undefined, undefined, false],
])('terms %j after version %s: new is %s', (record, accepted, isNew) => {
  const buTermsAgreement: Record<string, number> = accepted === undefined ? {} : { tvyhk: accepted };
  expect(areTermsNew(record, { buConfigList: { baseSiteId: 'tvyhk' } as BuConfigList, buTermsAgreement })).toBe(isNew);
});
