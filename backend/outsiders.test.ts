import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createApp } from './app';
import { allCalls } from './calls';
import { collectRoutes } from './routes';

const webFolder = mkdtempSync(join(tmpdir(), 'web-'));
writeFileSync(join(webFolder, 'index.html'), 'the app');
afterAll(() => rmSync(webFolder, { recursive: true }));
const app = createApp({ webFolder });

describe.each(['constructor', '__proto__'])('the text %s', (word) => {
  test('draws no picture of its own making', async () => {
    expect((await app.request(`/medias/${word}/%3Csvg%20onload=alert(1)%3E`)).status).toBe(404);
    for (const folder of ['products', 'brands', 'suppliers', 'banners', 'greetings', 'quick-links', 'videos']) {
      const { status } = await app.request(`/medias/${folder}/${word}.svg`);
      expect({ folder, status }).toEqual({
        folder,
        status: (await app.request(`/medias/${folder}/unknown.svg`)).status,
      });
    }
  });

  test('is to every call that reads what any unknown word is', async () => {
    jest.spyOn(console, 'error').mockImplementation(() => undefined);
    const statusFor = async (path: string, text: string) => {
      const names = ['pageLabelOrId', 'code', 'sort', 'type', 'key', 'keyType', 'componentIds', 'categoryCode'];
      const query = `${names.map((name) => `${name}=${text}`).join('&')}&query=:${text}:${text}:${text}`;
      const filled = path.replace(':baseSiteId', 'tvyhk').replace(/:\w+(\{\.\+\})?/g, text);
      return (await app.request(`${filled}?${query}`)).status;
    };
    const differing: string[] = [];
    for (const { path } of collectRoutes(allCalls).filter(({ method }) => method === 'get')) {
      if ((await statusFor(path, word)) !== (await statusFor(path, 'unknown'))) differing.push(path);
    }
    expect(differing).toEqual([]);
  });
});

test.each<[Record<string, string>, number]>([
  [{}, 200],
  [{ Host: '127.0.0.1:8080', Origin: 'http://127.0.0.1:8080' }, 200],
  [{ Host: '127.0.0.1:8080', Origin: 'http://127.0.0.1:3000' }, 403],
  [{ Origin: 'https://example.com' }, 403],
  [{ Origin: 'null' }, 403],
  [{ Host: 'example.com:8080' }, 403],
  [{ Host: 'localhost.example.com', Origin: 'http://localhost.example.com' }, 403],
])('the control calls answer %j with %d', async (headers, status) => {
  for (const call of ['GET /__control/requests', 'POST /__control/reset', 'GET /outbox']) {
    const [method, path = ''] = call.split(' ');
    expect([call, (await app.request(path, { method, headers })).status]).toEqual([call, status]);
  }
});

test.each([
  ['127.0.0.1', 200],
  ['::1', 200],
  ['::ffff:127.0.0.1', 200],
  ['192.168.1.30', 403],
  ['::ffff:192.168.1.30', 403],
])('a caller at %s, who names localhost, gets %d from the control calls', async (remoteAddress, status) => {
  const env = { incoming: { socket: { remoteAddress } } };
  for (const path of ['/__control/outbox', '/outbox']) {
    expect((await app.request(path, { headers: { Host: 'localhost:8080' } }, env)).status).toBe(status);
  }
});

test.each(['SEARCH/1.5ml', 'INAPPURL/https://example.com', 'SEARCH/50%'])('the link %s opens the app', async (link) => {
  expect(await (await app.request(`/tvyhk/${link}`)).text()).toBe('the app');
});

test('a file that is missing is not the app, and a picture may have any name', async () => {
  expect((await app.request('/_expo/static/gone.js')).status).toBe(404);
  expect((await app.request('/medias/products/50%')).status).toBe(404);
});
