import type { ClientName } from '@/network/endpoint-record';
import developmentSettings from './development-settings.json';

/**
 * Keys, ids and addresses that belong to one build and stand in no file of the code: EXPO_PUBLIC_BUILD_SETTINGS holds
 * them as JSON when the app is built. A build for shoppers is refused without the first five (metro.config.js). Any
 * other that is left out is empty, and the service that needs it stays off.
 */
export interface BuildSettings {
  /** Protects the tokens that the phone stores: the same pair in every build and version, else they are unreadable. */
  aes: { key: string; salt: string };
  /** Shared with the middleware, which deciphers protected requests with it: 16 capital letters and digits. */
  payloadPassPhrase: string;
  /** Proves the app to the OAuth server: a word of six small letters. */
  oauthClientSecret: string;
  /** Shared with the live-stream server, which believes follow requests that know it: 32 hexadecimal digits. */
  liveStreamFollowKey: string;
  /** Proves the app to the Scan and Go backend: 64 hexadecimal digits. */
  scanAndGoAppKey: string;
  /** Addresses of backends that do not answer at EXPO_PUBLIC_BACKEND_URL. */
  backends?: Partial<
    Record<
      | ClientName
      | 'media'
      | 'share'
      | 'webShop'
      | 'foundationFinder'
      | 'searchIndex'
      | 'chat'
      | 'scanAndGo'
      /** Only test builds ask: where they get YouTube's players. */
      | 'videos',
      string
    >
  >;
  sentryDsn?: string;
  attributionKey?: string;
  attributionAppId?: string;
  applePayMerchantId?: string;
  cardGatewayMerchantIds?: { homeDelivery: string; cvs: string; clickAndCollect: string };
  momoMerchantCode?: string;
  /** For Thai card payments whose order names no key. */
  kBankApiKey?: string;
}

/** The keys of development and tests, which the stand-in backend knows too, give way to those of the build. */
export const buildSettings: BuildSettings = {
  ...developmentSettings,
  ...JSON.parse(process.env.EXPO_PUBLIC_BUILD_SETTINGS || '{}'),
};

/**
 * The address under which a backend answers, without a slash at its end: the one that the build names, else, in a
 * browser, the one that the app came from.
 */
export function backendUrl(backend?: keyof NonNullable<BuildSettings['backends']>): string {
  const own = backend && buildSettings.backends?.[backend];
  const page = typeof document === 'undefined' ? undefined : document.location.origin;
  return own || process.env.EXPO_PUBLIC_BACKEND_URL || page || 'http://127.0.0.1:8080';
}
