import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { createApp } from '../../backend/app';
import type { Fault, SeenRequest } from '../../backend/bench';

export interface Shop {
  url: string;
  /** The next matching requests get these faults instead of an answer; without arguments all requests succeed again. */
  fail(...faults: Fault[]): Promise<void>;
  requests(): Promise<SeenRequest[]>;
  /** From now on answers lack the names on which only the app and the stand-in have agreed. */
  omitOwnNames(): Promise<void>;
  /** Resets all data and forgets requests and faults. */
  reset(): Promise<void>;
  close(): void;
}

export const builtApp = process.env.WEB_DIR ?? 'dist/web';

interface ShopOptions {
  webFolder?: string;
  /** Answers are compressed, as a real server's are. Only measurements of the transfer size need that. */
  isCompressed?: boolean;
}

/** The built browser app with its backends, on a port of its own. */
export async function openShop({ webFolder = builtApp, isCompressed }: ShopOptions = {}): Promise<Shop> {
  const app = createApp({ webFolder, isCompressed });
  const server = serve({ fetch: app.fetch, port: 0, hostname: '127.0.0.1' });
  await new Promise((resolve) => server.once('listening', resolve));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const control = async (call: string, body?: unknown) => {
    const headers = { 'Content-Type': 'application/json' };
    await fetch(`${url}/__control/${call}`, { method: 'POST', headers, body: JSON.stringify(body ?? {}) });
  };
  return {
    url,
    fail: (...faults) => control('faults', faults),
    requests: async () => (await fetch(`${url}/__control/requests`)).json() as Promise<SeenRequest[]>,
    omitOwnNames: () => control('names', { own: false }),
    reset: () => control('reset'),
    close: () => {
      server.close();
      if ('closeAllConnections' in server) server.closeAllConnections();
    },
  };
}
