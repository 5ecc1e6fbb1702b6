import type { Context } from 'hono';
import { buildSettings } from '@/config/build/build-settings';
import type { ClientName } from '@/network/endpoint-record';
import { Bare, type Call } from './call';
import { decryptPayload } from './payload';
import { Refusal, Refusals } from './refusal';
import type { Route } from './routes';
import { findLanguage, inLanguage, languagesOf } from './shop/languages';
import { isMarket, type MarketId, markets, price } from './shop/markets';
import type { Member, Shop } from './state/shop';
import { inOwnWords } from './without-own-names';

const passPhrase = buildSettings.payloadPassPhrase;

/** The answers for these clients report success by a status in the body. */
const isMiddleware = (client: ClientName) => client === 'kOltApi' || client === 'modifaceKoltApi';

/** The data of a request; a text that cannot be parsed stays as it is. */
export async function readBody(c: Context): Promise<unknown> {
  if (c.req.method === 'GET') return {};
  if (c.req.header('content-type')?.includes('multipart/form-data')) return c.req.parseBody({ all: true });
  const text = await c.req.text();
  if (!text) return {};
  const iv = c.req.header('x-content-iv');
  try {
    if (iv) return decryptPayload(text.replace(/^"|"$/g, ''), iv, passPhrase);
    // Form texts come with all kinds of content types.
    return /^[[{"]/.test(text) ? JSON.parse(text) : Object.fromEntries(new URLSearchParams(text));
  } catch {
    return text;
  }
}

/** The number in plain text or, when the market encrypts it, in a value with an IV beside it. */
function memberNumber(headers: Headers): string {
  const [encrypted, iv] = [headers.get('x-session-entity'), headers.get('x-card-number-iv')];
  if (encrypted && iv) return String(decryptPayload(encrypted, iv, passPhrase));
  return headers.get('x-session-card-number') ?? '';
}

/** The member who signed a request; none for guests. */
export function memberOfToken(shop: Shop, authorization: string | null | undefined): Member | undefined {
  const token = authorization?.replace(/^bearer /i, '');
  if (!token) return undefined;
  const session = shop.tokens.get(token);
  if (!session || session.expires < shop.now().getTime()) {
    throw new Refusal('E401', 'Access token expired', 401, { type: 'InvalidTokenError' });
  }
  return shop.members.find((member) => member.uid === session.uid);
}

function findMember(shop: Shop, route: Route, headers: Headers): Member | undefined {
  if (isMiddleware(route.instance)) {
    const number = memberNumber(headers);
    const identity = headers.get('x-session-identical');
    const named = shop.members.find(
      ({ memberNumber: own, email }) => own && (number || identity) === (number ? own : own + email),
    );
    // Anybody may know a member's number and e-mail address: they choose advertisements, but open nothing personal.
    if (!route.isPersonal || (named && named === memberOfToken(shop, headers.get('authorization')))) return named;
    if (number) throw new Refusal('E401', 'The token of this member is missing', 401);
    return undefined;
  }
  // The tag service's token is the shop's own.
  if (route.instance === 'tagServiceApi') return undefined;
  return memberOfToken(shop, headers.get('authorization'));
}

export function defaultMarket(): MarketId {
  const id = `tvy${(process.env.APP_ENVIRONMENT ?? 'hk').slice(0, 2)}`;
  return isMarket(id) ? id : 'tvyhk';
}

/** The market that a request names by its path, its parameters or its language. */
export function namedMarket({ req }: Context): MarketId | undefined {
  const path = req.param() as Record<string, string>;
  const { bu, region, lang } = req.query();
  // The tag service knows a market by its account, which has the market's id.
  const named =
    path.baseSiteId ?? path.nununiId ?? bu ?? region ?? findLanguage(lang ?? req.header('accept-language'))?.market;
  return isMarket(named) ? named : undefined;
}

async function makeCall(c: Context, route: Route, shop: Shop, body: unknown): Promise<Call> {
  const { headers, url } = c.req.raw;
  const path = c.req.param() as Record<string, string>;
  const query = inOwnWords(c.req.query());
  const spoken = findLanguage(query.lang ?? headers.get('accept-language') ?? undefined);
  const market = markets[namedMarket(c) ?? defaultMarket()];
  const language = spoken?.market === market.id ? spoken.language : (languagesOf(market.id)[0]?.plain ?? 'en');
  return {
    shop,
    market,
    language,
    path,
    query,
    queries: (name) => c.req.queries(name) ?? [],
    body: inOwnWords(body),
    headers,
    member: findMember(shop, route, headers),
    url,
    origin: new URL(url).origin,
    text: (text) => inLanguage(text, language),
    price: (value) => price(market, value),
  };
}

const errorEntry = ({ msgCode, message, more }: Refusal) => ({
  type: 'ValidationError',
  msgCode,
  code: msgCode,
  message,
  ...more,
});

function refusalBody(refusal: Refusal, client: ClientName) {
  const { msgCode, message, status, more } = refusal;
  if (isMiddleware(client)) return { status: { code: Number(msgCode) || status, sysMessage: message }, ...more };
  if (client === 'oAuthApi') return { error: 'invalid_grant', error_description: message, ...more };
  return { errors: [refusal, ...(refusal instanceof Refusals ? refusal.others : [])].map(errorEntry) };
}

/** Runs the call for a route and wraps its answer in the format of its backend. */
export async function answerCall(c: Context, route: Route, shop: Shop, body: unknown): Promise<Response> {
  try {
    if (!route.answer) {
      return Response.json(
        { errors: [{ type: 'NotImplementedError', message: route.names.join(', ') }] },
        { status: 501 },
      );
    }
    const answer = await route.answer(await makeCall(c, route, shop, body));
    // Not `instanceof`: the Node server replaces Response with its own class, and `Response.json` does not create an
    // instance of it.
    if (Object.prototype.toString.call(answer) === '[object Response]') return answer as Response;
    if (!isMiddleware(route.instance)) return Response.json(answer ?? {});
    const status = { code: 1000, sysMessage: 'Success' };
    return Response.json(answer instanceof Bare ? { status, ...answer.fields } : { status, data: answer });
  } catch (error) {
    if (error instanceof Refusal) {
      // The middleware refuses with its own status code in a reply with the HTTP status 200.
      const received = isMiddleware(route.instance) && Number(error.msgCode) > 0;
      return Response.json(refusalBody(error, route.instance), { status: received ? 200 : error.status });
    }
    console.error(`${c.req.method} ${c.req.path}`, error);
    return Response.json({ errors: [{ type: 'ServerError', message: String(error) }] }, { status: 500 });
  }
}
