import type { ApiEndpoints } from '@/network/api-endpoints';
import type { SentBy } from '@/network/endpoint-record';
import type { BiometricApis, FlashSaleApis, ModifaceApis, Vaz2uzApis } from '@/network/endpoints/feature-records';
import type { LanguageCode, Text } from './shop/languages';
import type { Market, Price } from './shop/markets';
import type { Member, Shop } from './state/shop';

/** One request, as the calls see it. */
export interface Call {
  shop: Shop;
  market: Market;
  language: LanguageCode;
  /** The placeholders of the record's path. */
  path: Record<string, string>;
  query: Record<string, string>;
  /** Every value of a parameter that occurs more than once. */
  queries(name: string): string[];
  // Whatever the service sends; each call knows its own body.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  body: any;
  headers: Headers;
  /** The signed-in member; on the middleware the one that the identity headers name. */
  member?: Member;
  url: string;
  /** The stand-in's own address, for links to its pages. */
  origin: string;
  text(text: Text | string): string;
  price(value: number): Price;
}

/** Whose orders, points and rewards are meant, and where. */
export type Shopper = Pick<Call, 'shop' | 'market' | 'member'>;

/** Returns the body, or the `data` of a middleware answer; throws a `Refusal` otherwise. */
export type Answer<Body = unknown> = (call: Call) => Body | Response | Promise<Body | Response>;

export type Records = typeof ApiEndpoints &
  typeof FlashSaleApis &
  typeof BiometricApis &
  typeof ModifaceApis &
  typeof Vaz2uzApis;

export type CallName = keyof Records;

/** The calls of one domain, by the name of their endpoint record, which also tells what they return. */
export type Calls = { readonly [Name in CallName]?: Answer<SentBy<Records[Name]>> };

/** A middleware answer whose fields are beside `status`, not under `data`. */
export class Bare<Fields extends object = object> {
  constructor(readonly fields: Fields) {}
}
