import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { legacy_createStore as createStore } from 'redux';
import { httpClients } from '@/network/http-clients';
import { TokenCrypto } from '@/session/token-crypto';
import type { AppAction } from '@/store/create-actions';
import { currentStore } from '@/store/current-store';
import { StorageKey } from '@/store/local-storage';
import { LoginActions } from '@/store/login/actions';
import { rootReducer } from '@/store/root-reducer';
import { StoreActions } from '@/store/store/actions';

export interface SeenRequest {
  method: string;
  path: string;
  query: Record<string, string>;
  /** The query as it came. */
  search: string;
  headers: Record<string, string>;
  body: string;
}

type Answer = (request: Request, env: unknown) => Response | Promise<Response>;

async function answerAsTold(request: Request, env: unknown): Promise<Response> {
  const { pathname, search, searchParams } = new URL(request.url);
  const seen: SeenRequest = {
    method: request.method,
    path: pathname,
    query: Object.fromEntries(searchParams),
    search,
    headers: Object.fromEntries(request.headers),
    body: await request.text(),
  };
  testServer.requests.push(seen);
  const answer = testServer.reply(seen);
  return answer === 'drop' ? dropConnection(env) : Response.json(answer[1] ?? {}, { status: answer[0] });
}

/** A lost connection, as on a phone in a tunnel. */
export function dropConnection(env: unknown): Response {
  (env as { incoming: { socket: { destroy(): void } } }).incoming.socket.destroy();
  return new Response();
}

/** For tests: one server behind all clients, which answers with `reply` and records its requests. */
export const testServer = {
  requests: [] as SeenRequest[],
  reply: (_request: SeenRequest): [status: number, body?: object | string] | 'drop' => [200, {}],

  /** The requests to paths that contain the text. */
  seen: (path: string) => testServer.requests.filter((request) => request.path.includes(path)),

  /** `fetch` may be a whole backend instead of `reply`. */
  async start(fetch: Answer = answerAsTold): Promise<() => void> {
    const server = serve({ fetch, port: 0, hostname: '127.0.0.1' });
    await new Promise((resolve) => server.once('listening', resolve));
    const { port } = server.address() as AddressInfo;
    for (const client of Object.values(httpClients)) {
      client.defaults.baseURL = client.defaults.baseURL?.replace(/^https?:\/\/[^/]+/, `http://127.0.0.1:${port}`);
    }
    return () => server.close();
  },
};

/** A new store for each test, and the actions that it was given. */
export function startStore(market = 'tvyhk', language = 'en-HK') {
  const actions: AppAction[] = [];
  const store = createStore((state: ReturnType<typeof rootReducer> | undefined, action: AppAction) => {
    actions.push(action);
    return rootReducer(state, action);
  });
  currentStore.keep(store);
  store.dispatch(StoreActions.setRegion(market));
  store.dispatch(StoreActions.setLanguage(language));
  return { store, actions, asked: (type: string) => actions.filter((action) => action.type === type) };
}

/** Signs a member in, with tokens that arrived `age` seconds ago and live for an hour. */
export async function signIn({ remember = true, age = 0, token = 'old-token' } = {}): Promise<void> {
  const store = currentStore.get();
  const baseSiteId = currentStore.region();
  const access = await TokenCrypto.encryption(StorageKey.AES_TOKEN_IV, token);
  const refresh = await TokenCrypto.encryption(StorageKey.AES_REFRESH_TOKEN_IV, 'refresh-token');
  const record = {
    baseSiteId,
    access_token: access.encryptedData,
    access_token_iv: access.iv,
    refresh_token: refresh.encryptedData,
    refresh_token_iv: refresh.iv,
    expires_in: 3600,
    getTokenDate: Date.now() - age * 1000,
  };
  store?.dispatch(LoginActions.postGetTokenByUsernameAndPasswordSuccess(record));
  store?.dispatch(LoginActions.setUserRememberMe(remember, baseSiteId));
}
