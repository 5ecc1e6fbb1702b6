import { buildSettings } from '@/config/build/build-settings';
import { createApp } from '../app';

const app = createApp();

async function tokenOf(username: string): Promise<string> {
  const form = { username, password: 'Shopping1', grant_type: 'password', client_secret: 'secret' };
  const body = new URLSearchParams(form).toString();
  const reply = await app.request('/authorizationserver/oauth/token', { method: 'POST', body });
  return (await reply.json()).access_token;
}

test('only the member gets a token of theirs: their number and the key are not enough', async () => {
  const numberOf = async (token: string) => {
    const headers = { authorization: `bearer ${token}` };
    const profile = await (await app.request('/api/v2/tvyhk/users/current', { headers })).json();
    return profile.loyaltyInformation.memberNumber;
  };
  const [mei, arun] = [await tokenOf('mei@example.com'), await tokenOf('arun@example.com')];
  const number = await numberOf(mei);
  const statusFor = async (memberNumber: string, token?: string) => {
    const query = new URLSearchParams({
      buCode: 'hk',
      memberNumber,
      appKey: buildSettings.scanAndGoAppKey,
      deviceId: 'd',
    });
    const headers = token ? { authorization: `bearer ${token}` } : undefined;
    return (await app.request(`/SAG/User/CreateToken?${query}`, { headers })).status;
  };
  expect(await statusFor(number, mei)).toBe(200);
  expect(await statusFor('')).toBe(200);
  expect([await statusFor(number), await statusFor(number, arun), await statusFor(number, 'x')]).toEqual([
    401, 401, 401,
  ]);
});
