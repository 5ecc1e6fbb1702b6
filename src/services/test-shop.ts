import { signIn, testServer } from '@/network/test-server';
import { AppConfigActions } from '@/store/app-config/actions';
import { ProfileActions } from '@/store/profile/actions';
import { createApp } from '../../backend/app';
import type { Fault, SeenRequest } from '../../backend/bench';
import { startServices } from './test-services';

const backend = createApp();
const control = (call: string, body?: unknown) =>
  backend.request(`/__control/${call}`, { method: 'POST', body: JSON.stringify(body) });

/** For tests: the stand-in shop behind all services, in one process. */
export const testShop = {
  /** `instead` may answer in the shop's place. */
  start: (instead?: (request: Request, env: unknown) => Response | undefined): Promise<() => void> =>
    testServer.start((request, env) => instead?.(request, env) ?? backend.fetch(request, env as object)),

  /** A shopper with the whole app behind them but its screens, in a shop where nothing has happened yet. */
  async enter({ market = 'tvyhk', member = false, buConfig = {} as object } = {}) {
    await control('reset');
    const app = startServices({}, market);
    await app.ask((onSuccess, onFailure) => AppConfigActions.getBuConfig({ onSuccess, onFailure }));
    const own = app.store.getState().app.buConfigList[market];
    app.store.dispatch(AppConfigActions.getBuConfigSuccess({ [market]: { ...own, ...buConfig }, baseSiteId: market }));
    if (member) {
      await testShop.signIn();
      await app.ask((done, failed) => ProfileActions.getUsersUserId('current', 'FULL', done, failed));
    }
    app.actions.length = 0;
    return app;
  },

  /** Signs a member in and gives the token, with which `look` shows what is theirs. */
  async signIn(): Promise<string> {
    const form = {
      username: 'mei@example.com',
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

  /** What the commerce backend has, past the app. */
  async look(path: string, token = '') {
    const headers = token ? { authorization: `bearer ${token}` } : undefined;
    return (await backend.request(`/api/v2${path}`, { headers })).json();
  },

  /** What the next matching requests get instead of an answer. */
  failing: (...faults: Fault[]) => control('faults', faults),

  /** The requests to paths that contain the text. */
  async seen(path: string): Promise<SeenRequest[]> {
    const requests: SeenRequest[] = await (await backend.request('/__control/requests')).json();
    return requests.filter((request) => request.path.includes(path));
  },
};
