import { signIn, startStore, testServer } from '@test/server';
import { PayloadCrypto } from '@/session/payload-crypto';
import { TokenCrypto } from '@/session/token-crypto';
import { AppConfigActions } from '@/store/app-config/actions';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import { ApiEndpoints } from './api-endpoints';
import { ApiNetworking } from './api-networking';
import type { EndpointRecord } from './endpoint-record';

const run = ApiNetworking.koltAPINetworking;
const last = () => testServer.requests.at(-1);
const ok = { status: { code: 1000 }, data: [] };

let stop: () => void;
let app: ReturnType<typeof startStore>;

beforeAll(async () => {
  stop = await testServer.start();
});
afterAll(() => stop());
beforeEach(() => {
  testServer.requests = [];
  testServer.reply = () => [200, ok];
  app = startStore();
});

const search: EndpointRecord = { api: '/{baseSiteId}/products/search', instance: 'hybrisApi', method: 'get' };

test('a commerce call sends market, language, session and app', async () => {
  await LocalStorage.saveItem(StorageKey.REGISTER_DEVICE_TOKEN, 'device-1');
  await signIn();
  const record: EndpointRecord = { ...search, api: '/{baseSiteId}/{bu}/users/{userId}/carts?fields={fields}&lang=xx' };
  await run(record, record.api, { codes: ['a', 'b'] });
  expect(last()).toMatchObject({
    method: 'GET',
    path: '/api/v2/tvyhk/tvyhk/users/current/carts',
    query: { fields: 'ASIA_DEFAULT', lang: 'en_HK', 'codes[]': 'b' },
    headers: {
      authorization: 'bearer old-token',
      'x-session-token': 'device-1',
      'accept-language': 'en_HK',
      env: 'sit',
      app_queueit_token: '',
      queueittoken: '',
    },
  });
});

test.each([
  ['mobileLoginOtpForm', 'bearer old-token'],
  ['loginForm_m', undefined],
  ['forgetPwdByEmailForm_m', undefined],
])('the form %s is loaded with the token %s', async (formId, authorization) => {
  await signIn();
  await run(ApiEndpoints.formsFormIdAPI, `/tvyhk/forms/${formId}`);
  expect(last()?.headers.authorization).toBe(authorization);
});

test('after a change of market every part of the request is for the new market', async () => {
  app = startStore('tvytw', 'zh-TW');
  await run(search, search.api);
  expect(last()).toMatchObject({
    path: '/api/v2/tvytw/products/search',
    query: { lang: 'zh_TW' },
    headers: { 'accept-language': 'zh_TW' },
  });
  expect(last()?.headers.authorization).toBeUndefined();
});

test.each([
  ['tvyhk', 'lip+balm red:price asc', 'lip+balm+red:price asc'],
  ['tvyhk', '50% off', '50%+off'],
  ['tvysg', 'lip%20balm:price', 'lip balm:price'],
])('in %s the search "%s" is sent as "%s"', async (market, query, sent) => {
  startStore(market, 'en-HK');
  await run(search, search.api, { query });
  expect(last()?.query.query).toBe(sent);
});

test('an encrypted body is sent as plain text that the middleware can decrypt', async () => {
  const record: EndpointRecord = {
    api: '/push',
    instance: 'kOltApi',
    method: 'post',
    headerContentIV: true,
    contentTypeJson: true,
  };
  await run(record, record.api, { code: 'ä', list: [1] });
  const { body = '', headers } = last() ?? {};
  expect(body).toMatch(/^[\w+/]+=*$/);
  expect(PayloadCrypto.decrypt(body, headers?.['x-content-iv'] ?? '', true)).toEqual({ code: 'ä', list: [1] });
});

test("the middleware gets the member's identity, and external partners do not", async () => {
  await signIn();
  const profile = { baseSiteId: 'tvyhk', loyaltyInformation: { memberNumber: '88' }, userGroups: [] };
  app.store.dispatch(LoginActions.setUserProfile(profile));
  const member: EndpointRecord = { api: '/points', instance: 'kOltApi', method: 'post' };
  await run(member, member.api, {});
  expect(last()?.headers).toMatchObject({ 'x-session-identical': '88', 'x-session-card-number': '88' });

  const headerNames = async (record: EndpointRecord) => {
    await run(record, record.api, {});
    return Object.keys(last()?.headers ?? {});
  };
  const partner = await headerNames({ api: '/Api/x', instance: 'vaz2uzApi', method: 'post' });
  expect(partner.filter((name) => /session|queue|authorization/.test(name))).toEqual([]);
  // Any other header would have to be allowed by these services before a browser sends it.
  const standard = ['accept', 'accept-encoding', 'connection', 'host', 'user-agent'];
  for (const record of [ApiEndpoints.CriteoContentApi, ApiEndpoints.getPlaceIdAPI]) {
    expect((await headerNames(record)).sort()).toEqual(standard);
  }

  // Without the address's IV the middleware would refuse these calls.
  const sent = testServer.requests.length;
  const inbox = ApiEndpoints.inboxCountAPI;
  expect((await run(inbox, inbox.api)).data).toBeUndefined();
  expect(testServer.requests).toHaveLength(sent);
});

test('an identity is encrypted where the market wants it, except for the calls that read it as plain text', async () => {
  const config = { ENCRYPT_IDENTICAL_HEADER: true };
  app.store.dispatch(AppConfigActions.getBuConfigSuccess({ tvyhk: { config }, baseSiteId: 'tvyhk' }));
  async function expectPlainIdentity(identity: string) {
    for (const record of [ApiEndpoints.hotLookHistoryApi, ApiEndpoints.beautyProfileTutorialApi]) {
      await run(record, record.api);
      expect(last()?.headers['x-session-identical']).toBe(identity);
    }
  }
  await expectPlainIdentity('');

  await signIn();
  const { encryptedData: email, iv } = await TokenCrypto.encryption(StorageKey.AES_PROFILE_EMAIL, 'mei@example.com');
  const loyaltyInformation = { memberNumber: '88' };
  app.store.dispatch(
    LoginActions.setUserProfile({
      baseSiteId: 'tvyhk',
      loyaltyInformation,
      defaultAddress: { email, iv },
      userGroups: [],
    }),
  );
  await run(ApiEndpoints.getSubClubResultApi, '/beautyProfile/subClub');
  expect(last()?.headers).toMatchObject({ 'x-identical-iv': expect.any(String) });
  await expectPlainIdentity('88mei@example.com');
});

test('the live-stream server gets a form with the language', async () => {
  const record: EndpointRecord = { api: '/video', instance: 'livestreamApi', method: 'post', contentTypeJson: true };
  startStore('tvytw', 'zh-TW');
  await ApiNetworking.livestreamAPINetworking(record, record.api, 'page=1');
  expect(last()).toMatchObject({ body: 'page=1&lang=tw', headers: { 'accept-language': 'zh' } });
  expect(last()?.headers['content-type']).toContain('application/x-www-form-urlencoded');
});
