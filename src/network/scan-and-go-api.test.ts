import { signIn, startStore, testServer } from '@test/server';
import { buildSettings } from '@/config/build/build-settings';
import { MemberSession } from '@/session/member-session';
import { httpClients } from './http-clients';
import { ScanAndGoApi } from './scan-and-go-api';

const visitor = { buCode: 'hk', langId: 'en_HK', memberNumber: '7', memberEmail: 'mei@example.com', deviceId: 'd' };

let stop: () => void;
beforeAll(async () => {
  stop = await testServer.start();
  buildSettings.backends = { scanAndGo: new URL(httpClients.oAuthApi.defaults.baseURL ?? '').origin };
});
afterAll(() => stop());

test.each([
  ['the renewed one is accepted', 'bearer new-token', 'fulfilled'],
  ['the renewed one is refused too', 'another', 'rejected'],
])('an access token that has ended is renewed once; %s', async (_case, accepted, outcome) => {
  startStore();
  await signIn();
  testServer.requests = [];
  testServer.reply = ({ path, headers }) => {
    if (path.endsWith('/oauth/token')) return [200, { access_token: 'new-token', expires_in: 3600 }];
    return headers.authorization === accepted ? [200, { token: 'visit' }] : [401, {}];
  };
  const [call] = await Promise.allSettled([ScanAndGoApi.getToken(visitor)]);
  expect([call.status, MemberSession.isLogin()]).toEqual([outcome, true]);
  expect(testServer.seen('/CreateToken').map(({ headers }) => headers.authorization)).toEqual([
    'bearer old-token',
    'bearer new-token',
  ]);
});
