import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import { serve } from '@hono/node-server';
import { createApp } from './app';
import { accounts } from './state/members';

const port = Number(process.env.PORT) || 8080;
/** 0.0.0.0 also lets phones of the same network in. */
const hostname = process.env.ADDRESS || '127.0.0.1';
const webFolder = resolve(process.env.WEB_DIR ?? 'dist/web');
const hasApp = existsSync(webFolder);
/** Where the app runs with hot reload. The one in the folder would be an older one. */
const hotApp = process.env.APP_URL;
const appUrl = hotApp ?? (hasApp ? `http://127.0.0.1:${port}` : undefined);

const app = createApp({
  isCompressed: true,
  webFolder: hasApp ? webFolder : undefined,
  hotApp,
  onLetter: ({ channel, to, text, link }) => console.log(`${channel} to ${to}: ${text} ${link ?? ''}`),
});

const server = serve({ fetch: app.fetch, port, hostname }, () => {
  console.log(appUrl ? `The shop is open: ${appUrl}` : `No app in ${webFolder}; the backends answer at port ${port}.`);
  console.log(`Sign in as ${accounts.map(({ email, password }) => `${email} / ${password}`).join(', or ')}.`);
  console.log(`Codes and links that the shop sends show here and at http://127.0.0.1:${port}/outbox`);
});
server.on('error', (error: NodeJS.ErrnoException) => {
  console.error(error.code === 'EADDRINUSE' ? `Port ${port} is taken: choose another with PORT=…` : error.message);
  process.exit(1);
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.on(signal, () => {
    server.close();
    process.exit(0);
  });
}
