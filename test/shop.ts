import { AppConfigActions } from '@/store/app-config/actions';
import { ProfileActions } from '@/store/profile/actions';
import type { Letter } from '../backend/accounts/outbox';
import { createApp } from '../backend/app';
import type { Fault, SeenRequest } from '../backend/bench';
import { signIn, testServer } from './server';
import { startServices } from './services';

const backend = createApp();
const control = (call: string, body?: unknown) =>
  backend.request(`/__control/${call}`, { method: 'POST', body: JSON.stringify(body) });

/** Answers that are ready but held back. */
let held: { path: string; count: number; isOver: Promise<void> } | undefined;

async function answer(request: Request, env: unknown): Promise<Response> {
  const hold = request.url.includes(held?.path ?? '') ? held : undefined;
  const response = await backend.fetch(request, env as object);
  if (hold) hold.count += 1;
  await hold?.isOver;
  return response;
}

/** For tests: the stand-in shop behind all services, in one process. */
export const testShop = {
  /** `instead` may answer in place of the shop. */
  start: (instead?: (request: Request, env: unknown) => Response | undefined): Promise<() => void> =>
    testServer.start((request, env) => instead?.(request, env) ?? answer(request, env)),

  /** A shopper with the whole app except its screens, in a shop in its initial state. */
  async enter({
    market = 'tvyhk',
    member = false,
    email = undefined as string | undefined,
    buConfig = {} as object,
  } = {}) {
    await control('reset');
    const app = startServices({}, market);
    await app.ask((onSuccess, onFailure) => AppConfigActions.getBuConfig({ onSuccess, onFailure }));
    const own = app.store.getState().app.buConfigList[market];
    app.store.dispatch(AppConfigActions.getBuConfigSuccess({ [market]: { ...own, ...buConfig }, baseSiteId: market }));
    const token = member ? await testShop.signIn(email) : '';
    if (member) await app.ask((done, failed) => ProfileActions.getUsersUserId('current', 'FULL', done, failed));
    app.actions.length = 0;
    return { ...app, token };
  },

  /** Signs a member in and returns the token, with which `look` shows their data. */
  async signIn(username = 'mei@example.com'): Promise<string> {
    const form = {
      username,
      password: 'Shopping1',
      grant_type: 'password',
      client_secret: 'secret',
    };
    const body = new URLSearchParams(form).toString();
    const reply = await backend.request('/authorizationserver/oauth/token', { method: 'POST', body });
    const token: string = (await reply.json()).access_token;
    await signIn({ token });
    return token;
  },

  /** Reads the commerce backend directly, without the app. */
  async look(path: string, token = '') {
    const headers = token ? { authorization: `bearer ${token}` } : undefined;
    return (await backend.request(`/api/v2${path}`, { headers })).json();
  },

  /** Changes something without the app, as the member's other device does. */
  async changeElsewhere(
    method: 'POST' | 'PATCH' | 'DELETE',
    path: string,
    token: string,
    body?: object,
  ): Promise<void> {
    const headers = { authorization: `bearer ${token}`, ...(body && { 'content-type': 'application/json' }) };
    const reply = await backend.request(`/api/v2${path}`, { method, headers, body: body && JSON.stringify(body) });
    if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status}`);
  },

  /** Controls the stand-in as journeys do. */
  control,

  /** Waits until a slow backend has done everything: see the fault `actsAfterMs`. */
  untilDone: () => backend.request('/__control/late'),

  /** All that shoppers have changed, as text. */
  state: async (): Promise<string> => (await backend.request('/__control/state')).text(),

  /** The e-mails and text messages that the shop has sent, the newest first. */
  outbox: async (): Promise<Letter[]> => (await backend.request('/__control/outbox')).json(),

  /** Faults that the next matching requests get instead of an answer. */
  failing: (...faults: Fault[]) => control('faults', faults),

  /** Holds back the answers to paths that contain the text, until the returned function is called. */
  holdBack(path = ''): () => void {
    let letThrough = () => {};
    held = { path, count: 0, isOver: new Promise((resolve) => (letThrough = resolve)) };
    return letThrough;
  },

  /** Waits until this many answers are held back. Later requests are answered at once. */
  async whenHeld(count = 1): Promise<void> {
    while ((held?.count ?? 0) < count) await new Promise((resolve) => setTimeout(resolve, 1));
    held = undefined;
  },

  /** The requests to paths that contain the text. */
  async seen(path: string): Promise<SeenRequest[]> {
    const requests: SeenRequest[] = await (await backend.request('/__control/requests')).json();
    return requests.filter((request) => request.path.includes(path));
  },
};
