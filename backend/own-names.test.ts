import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { createApp } from './app';
import { everydayWords, fields, settings, words } from './own-names';

const app = createApp();
const ask = async (method: string, path: string) => (await app.request(path, { method })).json();
const omit = () => app.request('/__control/names', { method: 'POST', body: '{"own":false}' });

test('the documents list every name that only the app and the stand-in know', () => {
  const readme = readFileSync(join(__dirname, 'README.md'), 'utf8').split('## Names to agree on')[1];
  // The section of a setting is written once for its neighbours.
  const everyday = Object.values(everydayWords).flatMap((names) => [...names]);
  const names = [...settings, ...fields, ...everyday, ...Object.keys(words)];
  const unlisted = names.filter((name) => !new RegExp(`[\`.]${name.split('.').at(-1)}\``).test(readme ?? ''));
  expect(unlisted).toEqual([]);
});

test('a backend without these names leaves them out, and has words of its own', async () => {
  const carts = '/api/v2/tvyhk/users/anonymous/carts';
  const { guid } = await ask('POST', carts);
  const add = () => ask('POST', `${carts}/${guid}/entries?code=400020&qty=1`);
  expect(await add()).toMatchObject({ quantityAdded: 1 });
  await omit();
  expect(await add()).toMatchObject({ quantity: 2 });
  expect(await add()).not.toHaveProperty('quantityAdded');

  const { tvyhk } = (await ask('GET', '/buConfig/list')).data;
  expect(tvyhk.CARTS.SHOW_CC).toBe(true);
  expect(tvyhk.CARTS).not.toHaveProperty('SHOW_SAVED_CARD');

  // An everyday word is missing in one answer, and stays in others.
  const { storeLocatorFeatures } = await ask('GET', '/api/v2/tvyhk/stores/services');
  const { stores } = await ask('GET', '/api/v2/tvyhk/stores');
  expect([storeLocatorFeatures[0].code, stores[0].ovraFeatures[0].code]).toEqual([undefined, expect.any(String)]);

  const { paymentModes } = await ask('GET', `${carts}/${guid}/paymentModes`);
  expect(paymentModes[0].code).toBe('bankCard');
  await ask('PUT', `${carts}/${guid}/paymentMode?paymentModeId=bankCard`);
  expect(await ask('GET', `${carts}/${guid}?fields=FULL`)).toMatchObject({ paymentMode: { code: 'bankCard' } });
});
