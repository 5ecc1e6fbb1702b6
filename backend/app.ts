import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import { answerCall, readBody } from './answer';
import { Bench, type Fault } from './bench';
import { allCalls } from './calls';
import { drawPicture } from './pictures';
import { collectRoutes } from './routes';
import { Shop } from './state/shop';
import { webShop } from './web-shop';

export interface AppOptions {
  /** The folder of the exported browser app; without one only the backends answer. */
  webFolder?: string;
}

const fileTypes: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.gif': 'image/gif',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.mp4': 'video/mp4',
  '.webmanifest': 'application/manifest+json',
};

/** The stand-in for all of the chain's backends, with its own state. */
export function createApp({ webFolder }: AppOptions = {}) {
  const app = new Hono();
  const bench = new Bench();
  let shop = new Shop(bench.now);

  // Requests carry cookies and headers of their own, so both the origin and the headers are named, never "*".
  app.use(cors({ origin: (origin) => origin, credentials: true, maxAge: 600 }));

  app.post('/__control/reset', (c) => {
    bench.reset();
    shop = new Shop(bench.now);
    return c.json({ ok: true });
  });
  app.get('/__control/requests', (c) => c.json(bench.requests));
  app.post('/__control/faults', async (c) => {
    bench.setFaults((await c.req.json()) as Fault[]);
    return c.json({ ok: true });
  });
  app.post('/__control/clock', async (c) => {
    bench.setClock(((await c.req.json()) as { now?: string }).now);
    return c.json({ now: bench.now().toISOString() });
  });

  app.get('/medias/*', (c) => {
    const picture = drawPicture(decodeURIComponent(c.req.path.slice('/medias/'.length)), c.req.query());
    if (!picture) return c.notFound();
    return c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=86400' });
  });

  for (const route of collectRoutes(allCalls)) {
    app.on(route.method.toUpperCase(), route.path, async (c) => {
      const { method, path } = c.req;
      const body = await readBody(c);
      const seen = { method, path, query: c.req.query(), headers: c.req.header(), body, at: bench.now().toISOString() };
      const fault = bench.takeFault(method, path);
      // A delay that nobody waits for any more keeps no test from ending.
      if (fault?.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs).unref());
      if (fault?.drop) {
        bench.requests.push({ ...seen, status: 0 });
        return dropConnection(c);
      }
      const replaced = fault && (fault.status !== undefined || fault.body !== undefined);
      const response = replaced
        ? Response.json(fault.body ?? {}, { status: fault.status ?? 200 })
        : await answerCall(c, route, shop, body);
      bench.requests.push({ ...seen, status: response.status });
      return response;
    });
  }

  app.route('/', webShop);

  if (webFolder) {
    app.get('*', async (c) => {
      const path = normalize(decodeURIComponent(c.req.path));
      const file = extname(path) ? path : 'index.html';
      const body = await readFile(join(webFolder, file)).catch(() => undefined);
      if (!body) return c.notFound();
      // Names of built files hold a digest of what is in them; the page itself must always be the newest.
      const lasting = file !== 'index.html' && path.startsWith('/_expo/');
      return c.body(new Uint8Array(body), 200, {
        'Content-Type': fileTypes[extname(file)] ?? 'application/octet-stream',
        'Cache-Control': lasting ? 'max-age=31536000, immutable' : 'no-cache',
      });
    });
  }
  return app;
}

function dropConnection(c: Context): Response {
  const socket = (c.env as { incoming?: { socket: { destroy(): void } } } | undefined)?.incoming?.socket;
  if (!socket) throw new Error('The connection was dropped');
  socket.destroy();
  return RESPONSE_ALREADY_SENT;
}
