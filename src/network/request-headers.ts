import type { InternalAxiosRequestConfig } from 'axios';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { MemberSession } from '@/session/member-session';
import { PayloadCrypto } from '@/session/payload-crypto';
import { currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';

export type Headers = Record<string, string>;

/** The token that the middleware gave this device when it was registered. */
export const getXSessionToken = (): Promise<string | null> => LocalStorage.getItem(StorageKey.REGISTER_DEVICE_TOKEN);

/** Encrypts a body or header value as the middleware reads it: as indented JSON. */
export const encryptValue = (value: unknown) => PayloadCrypto.encrypt(PayloadCrypto.convertToJSON(value));

/** The member's number and e-mail address in one; empty for a guest. */
export const memberIdentity = async (): Promise<string> =>
  MemberSession.getMemberNumber() + ((await MemberSession.getUserEmail()) ?? '');

/** Identifies the member to the middleware; encrypted where the market's configuration asks for it. */
export function identityHeaders(identity: string, card: string): Headers {
  const headers: Headers = {};
  if (BuConfigFlags.isXIdenticalEncryptionEnable()) {
    const { encrypted, iv } = encryptValue(identity);
    Object.assign(headers, { 'x-identical-iv': iv, 'X-Session-Identical': encrypted });
  } else {
    headers['X-Session-Identical'] = identity;
  }
  if (BuConfigFlags.isXCardNumberEncryptionEnable()) {
    const { encrypted, iv } = encryptValue(card);
    Object.assign(headers, { 'x-card-number-iv': iv, 'X-Session-Entity': encrypted });
  } else {
    headers['X-Session-Card-Number'] = card;
  }
  return headers;
}

/** Request hook of the middleware clients whose callers set no headers. */
export async function foundationInterceptors(config: InternalAxiosRequestConfig): Promise<InternalAxiosRequestConfig> {
  const deviceToken = await getXSessionToken();
  if (MemberSession.isLogin()) {
    config.headers.set(identityHeaders(await memberIdentity(), MemberSession.getMemberNumber()));
  }
  config.headers.set('X-Session-Token', deviceToken ?? '');
  config.headers.set('lang', currentStore.state()?.store?.language?.split('-')[0] || 'en');
  return config;
}
