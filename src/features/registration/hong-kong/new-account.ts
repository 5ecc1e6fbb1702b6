import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { I18n } from '@/config/language/i18n';
import { currentStore, dispatch } from '@/store/current-store';
import { StoreActions } from '@/store/store/actions';
import type { Credentials } from './use-submit-and-sign-in';

interface Registration {
  uid?: string;
  email?: string;
  mobileNumber?: string;
  password?: string;
  otpVerify?: { countryCode?: string };
}

/** With go-green the e-mail address is optional, and a member without one signs in as "+852-61234500". */
export function credentialsOf(body: Registration, countryCode: string): Credentials {
  const { uid = '', email, mobileNumber, password = '', otpVerify } = body;
  const byMobile = `+${otpVerify?.countryCode || countryCode}-${mobileNumber}`;
  return { username: BuConfigFlags.isPointroveGoGreenOn() ? email || byMobile : uid, password };
}

/** Speaks the language that the new member prefers, if the market offers it. Never rejects. */
export async function speakPreferredLanguage(preferred: string): Promise<void> {
  const { languages, baseStores } = currentStore.state()?.store ?? {};
  if (!Array.isArray(languages) || !languages.some(({ active, isocode }) => active && isocode === preferred)) return;
  const code = `${preferred}-${baseStores?.country?.isocode || 'HK'}`;
  dispatch(StoreActions.setLanguage(code));
  await I18n.setI18nConfig(code).catch(() => undefined);
}
