import { I18n } from '@/config/language/i18n';
import { MemberSession } from '@/session/member-session';
import { currentStore } from '@/store/current-store';
import type { RootState } from '@/store/root-reducer';
import type { Visitor } from './page-bridge';

/** The visitor of the campaign. Missing data in a member's profile becomes an empty text. */
export function visitorOf({ store, profile: { profileImage } }: RootState): Visitor {
  const region = currentStore.region();
  const language = I18n.languages[region]?.goGreen[store.language ?? ''] ?? 'en';
  const profile = MemberSession.isLogin() ? MemberSession.getUserProfile() : null;
  if (!profile) return { region, language };
  const member = {
    cardNumber: profile.loyaltyInformation?.cardNumber ?? '',
    firstName: profile.defaultAddress?.firstName ?? '',
    lastName: profile.defaultAddress?.lastName ?? '',
    profileImage: profileImage?.image ?? '',
  };
  return { region, language, member };
}
