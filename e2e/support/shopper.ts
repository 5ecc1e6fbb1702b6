import { createCipheriv, pbkdf2Sync, randomBytes } from 'node:crypto';
import type { BrowserContext } from 'playwright-core';
import { buildSettings } from '@/config/build/build-settings';
import type { MarketCode } from '@/config/markets';
import { accounts, specialAccounts } from '../../backend/state/members';

/** The shopper who opens the app. By default a guest in Hong Kong who has seen the welcome pages. */
export interface Shopper {
  /** The app was never opened before: it begins with the choice of market. */
  isFirstLaunch?: boolean;
  /** The app asks for updates, as on a phone. */
  hasAppStore?: boolean;
  /** The market that the shopper has chosen, in the build for Hong Kong. */
  market?: MarketCode;
  /** The language that an earlier visit chose: "zh_HK-HK", "th-TH". */
  language?: string;
  /** The address of one of the stand-in's accounts, which an earlier visit signed in to. */
  member?: string;
  /** What else an earlier visit left in the stored state, by slice. */
  stored?: object;
}

/** What a sign-in with "remember me" leaves in the stored state. */
async function signedIn(origin: string, baseSiteId: string, username: string) {
  const password = [...accounts, ...specialAccounts].find(({ email }) => email === username)?.password ?? '';
  const form = { username, password, grant_type: 'password', client_secret: buildSettings.oauthClientSecret };
  const body = new URLSearchParams(form);
  const token = await (await fetch(`${origin}/authorizationserver/oauth/token`, { method: 'POST', body })).json();
  const headers = { authorization: `bearer ${token.access_token}` };
  const found = await (await fetch(`${origin}/api/v2/${baseSiteId}/users/current`, { headers })).json();

  const key = pbkdf2Sync(buildSettings.aes.key, buildSettings.aes.salt, 5000, 32, 'sha256');
  const iv = randomBytes(16).toString('hex');
  const encrypt = (text: string) => {
    const cipher = createCipheriv('aes-256-cbc', key, Buffer.from(iv, 'hex'));
    return Buffer.concat([cipher.update(text), cipher.final()]).toString('base64');
  };
  const record = {
    baseSiteId,
    access_token: encrypt(token.access_token),
    access_token_iv: iv,
    refresh_token: encrypt(token.refresh_token),
    refresh_token_iv: iv,
    expires_in: token.expires_in,
    getTokenDate: Date.now(),
  };
  // Some profiles have no e-mail address; that of a temporary customer cannot be read.
  const email = found.defaultAddress && !found.defaultAddress.email ? undefined : encrypt(username);
  const profile = { ...found, baseSiteId, defaultAddress: { ...found.defaultAddress, email, iv } };
  const user = { [baseSiteId]: record };
  return {
    user: { user, userProfile: { [baseSiteId]: profile }, rememberMe: true, AesEncryptionIV: iv },
    profile: { userWsDTO: profile },
  };
}

/** Runs in the page before the app does. Only the first load finds no database, so a reload keeps what the app wrote. */
function leaveTraces(state: string): void {
  // Pages in frames may have no storage of their own.
  if (window !== window.top) return;
  localStorage.setItem('SPLASH_FIRST_LAUNCH', 'false');
  // On a first visit the bag's first line moves by itself, which would cancel a press made at that moment.
  localStorage.setItem('LANDED_TO_MY_BAG', 'true');
  const opening = indexedDB.open('keyval-store');
  opening.addEventListener('upgradeneeded', () => opening.result.createObjectStore('keyval').put(state, 'root'));
}

/** Prepares an empty browser for that shopper. */
export async function become(context: BrowserContext, origin: string, shopper: Shopper): Promise<void> {
  const { isFirstLaunch, hasAppStore, market = 'hk', language, member, stored } = shopper;
  if (market !== 'hk') await context.addInitScript(`window.chosenMarket = 'tvy${market}';`);
  if (hasAppStore) await context.addInitScript(`window.appStore = 'AOS';`);
  if (isFirstLaunch) return;
  const region = `tvy${market}`;
  const state = { store: { region, language }, ...stored, ...(member && (await signedIn(origin, region, member))) };
  await context.addInitScript(leaveTraces, JSON.stringify(state));
}
