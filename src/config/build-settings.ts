import type { ClientName } from '@/network/endpoint-record';

/**
 * Keys, ids and addresses that belong to one build and stand in no file of the code: EXPO_PUBLIC_BUILD_SETTINGS holds
 * them as JSON when the app is built. What is left out is empty, and the service that needs it stays off.
 */
export interface BuildSettings {
  /** Protects the tokens that the phone stores: the same pair in every build and version, else they are unreadable. */
  aes?: { key: string; salt: string };
  /** Shared with the middleware, which deciphers protected requests with it: 16 capital letters and digits. */
  payloadPassPhrase?: string;
  /** Proves the app to the OAuth server: a word of six small letters. */
  oauthClientSecret?: string;
  /** Shared with the live-stream server, which believes follow requests that know it: 32 hexadecimal digits. */
  liveStreamFollowKey?: string;
  /** Addresses of backends that do not answer at EXPO_PUBLIC_BACKEND_URL. */
  backends?: Partial<Record<ClientName | 'media' | 'share' | 'foundationFinder', string>>;
  sentryDsn?: string;
  attributionKey?: string;
  attributionAppId?: string;
  applePayMerchantId?: string;
  cardGatewayMerchantIds?: { homeDelivery: string; cvs: string; clickAndCollect: string };
  momoMerchantCode?: string;
}

const text = process.env.EXPO_PUBLIC_BUILD_SETTINGS;

export const buildSettings: BuildSettings = text ? JSON.parse(text) : {};

/** Development and tests need a pair too; it guards nothing that is worth stealing. */
export const developmentAes = {
  key: '0123456789ABCDEF0123456789ABCDEF0123456789ABCDEF',
  salt: '0123456789ABCDEF',
};

export const developmentPassPhrase = 'DEVELOPMENT00001';
export const developmentClientSecret = 'secret';
export const developmentFollowKey = '0123456789abcdef0123456789abcdef';

/**
 * The address under which a backend answers, without a slash at its end: the one that the build names, else, in a
 * browser, the one that the app came from.
 */
export function backendUrl(backend?: keyof NonNullable<BuildSettings['backends']>): string {
  const own = backend && buildSettings.backends?.[backend];
  const page = typeof document === 'undefined' ? undefined : document.location.origin;
  return own || process.env.EXPO_PUBLIC_BACKEND_URL || page || 'http://127.0.0.1:8080';
}
