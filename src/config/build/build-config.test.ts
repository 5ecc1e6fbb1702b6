import { RegionService } from '../region-service';
import { findBuild } from './build-config';

test('an environment without a named build gets the test build for all markets', () => {
  const all = findBuild('UAT');
  expect(findBuild('')).toBe(all);
  expect(findBuild('hk_moon')).toBe(all);
  expect(all.config.queue_it).toMatchObject({ tvysg: { CUSTOMER_ID: 'kelbrook' } });
  expect(all.config.queue_it).not.toHaveProperty('tvyhk');
});

test('builds for phones without Google services use the settings of their market', () => {
  expect(findBuild('tw_huawei_prod')).toBe(findBuild('tw_prod'));
});

test.each([
  ['hk_prod', 'prod', 'HK', 'cybersource', ''],
  ['hk_preprod', 'preprod', 'HK', '', ''],
  ['tw_preprod', 'uat', '', '', ''],
  ['sg_prod', 'preprod', 'SG', 'cybersource', ''],
  ['my_sit', 'sit', '', '', ''],
  ['vn_prod', 'preprod', '', '', 'gettoken'],
])('%s: crash reports as "%s", and the wallets of its market', (name, crashReports, applePay, cards, momo) => {
  const { config } = findBuild(name);
  expect(config.sentry.environment).toBe(crashReports);
  expect(config.applePay.checkout.countryCode).toBe(applePay);
  expect(config.androidPay.checkout.gatewayName).toBe(cards);
  expect(config.momoPay.checkout.action).toBe(momo);
});

test.each([
  ['hk_sit', 'tvyhk'],
  ['th_huawei_uat', 'tvyth'],
  ['id_preprod', 'tvyid'],
  ['SIT', ''],
])('the market of %s is "%s"', (environment, market) => {
  expect(RegionService.getRegion(environment)).toBe(market);
});
