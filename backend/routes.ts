import { ApiEndpoints } from '@/network/api-endpoints';
import type { ClientName, EndpointRecord } from '@/network/endpoint-record';
import { BiometricApis, FlashSaleApis, ModifaceApis, Vaz2uzApis } from '@/network/endpoints/feature-records';
import type { Answer, CallName, Calls } from './call';

export interface Route {
  method: string;
  path: string;
  instance: ClientName;
  names: CallName[];
  isPersonal?: boolean;
  answer?: Answer;
}

const records: Record<CallName, EndpointRecord> = {
  ...ApiEndpoints,
  ...FlashSaleApis,
  ...BiometricApis,
  ...ModifaceApis,
  ...Vaz2uzApis,
};

const commerce = '/api/v2';
/** Clients whose paths are in a folder of the backend's address. */
const folders: Partial<Record<ClientName, string>> = {
  hybrisApi: commerce,
  sampleApi: commerce,
  vaz2uzHybrisApi: commerce,
};

/** What the app appends to a record's path. */
const tails: Partial<Record<CallName, string>> = {
  productListSearchApi: '/{index}',
  getEstimatedDeliveryTime: 'List',
  putAddressDeliveryAPI: '/{addressId}',
};

/** Placeholders whose values may contain slashes. */
const links = ['submitLink', 'serverLink', 'key', 'Field'];

const pathOf = (record: EndpointRecord, tail = '') =>
  (folders[record.instance] ?? '') +
  `${record.api.split('?')[0]}${tail}`.replace(/\{+([^}]+)\}+/g, (_, name: string) =>
    links.includes(name) ? `:${name}{.+}` : `:${name.replace('.', '_')}`,
  );

/**
 * Fixed segments come before placeholders, and those before placeholders for a link: the first matching route answers.
 */
const order = (path: string) =>
  path
    .split('/')
    .map((part) => (part.endsWith('{.+}') ? '2' : part.startsWith(':') ? '1' : '0'))
    .join('');

/** A record's own path, and the one with a tail. */
function pathsOf(name: CallName, record: EndpointRecord): string[] {
  const tail = tails[name];
  return tail ? [pathOf(record), pathOf(record, tail)] : [pathOf(record)];
}

/** All records as routes, each with its answer when a domain gives one. */
export function collectRoutes(calls: Calls): Route[] {
  const routes = new Map<string, Route>();
  for (const [name, record] of Object.entries(records) as [CallName, EndpointRecord][]) {
    for (const path of pathsOf(name, record)) {
      const key = `${record.method} ${path.replace(/:\w+/g, ':')}`;
      const { method, instance, isPersonal } = record;
      const route: Route = routes.get(key) ?? { method, path, instance, isPersonal, names: [] };
      route.names.push(name);
      route.answer ??= calls[name];
      routes.set(key, route);
    }
  }
  return [...routes.values()].sort((a, b) => order(a.path).localeCompare(order(b.path)));
}
