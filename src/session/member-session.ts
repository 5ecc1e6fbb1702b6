import { asList } from '@/basics/as-list';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { marketFacts } from '@/config/market-facts';
import { crashService } from '@/platform/crash-service';
import type { TokenRecord, userWsDTO } from '@/records/member';
import { type AppStore, currentStore } from '@/store/current-store';
import { LocalStorage, StorageKey } from '@/store/local-storage';
import { signInOf } from '@/store/login/sign-in-time';
import { profileFaults } from './profile-faults';
import { TokenCrypto } from './token-crypto';

/** The kinds of shoppers; the last three are ids of user groups. */
export const MemberType = {
  guest: 'guest',
  eshopper: 'eshopper',
  member: 'member',
  elite: 'elite',
  pointroveVIP: 'pointroveVIP',
  seniorCitizen: 'seniorcitizen',
  personWithDisability: 'personwithdisability',
  HSBVP: 'hsbvp',
} as const;
export type MemberType = (typeof MemberType)[keyof typeof MemberType];

export const MemberCardType = {
  Tolvary: 'Tolvary',
  TolvaryElite: 'TolvaryElite',
  SMAC: 'SMAC',
  SMACPrestige: 'SMACPrestige',
} as const;
export type MemberCardType = (typeof MemberCardType)[keyof typeof MemberCardType];

type Profile = userWsDTO | null | undefined;
type FaultReport = (fault: { message: string }) => void;

let reportFault: FaultReport | undefined;

const userSlice = () => currentStore.state()?.user;
const groupsOf = (profile: Profile) => asList(profile?.userGroups);
const uidsOf = (profile: Profile) => groupsOf(profile).map(({ uid }) => (uid ?? '').toLowerCase());

/** Who is signed in, in the current market. Read from the store at every call; nothing here throws. */
export const MemberSession = {
  MemberType,

  initStore(store: AppStore): void {
    currentStore.keep(store);
  },

  /** Registers who is told about the faults that `checkUserProfile` finds. */
  reportFaultsTo(report: FaultReport): void {
    reportFault = report;
  },

  getUser: (): TokenRecord | null => userSlice()?.user?.[currentStore.region()] ?? null,

  isLogin: (): boolean => signInOf(MemberSession.getUser()) !== 'guest',

  getUserProfile: (): userWsDTO | null => userSlice()?.userProfile?.[currentStore.region()] ?? null,

  getMemberType(given?: Profile): MemberType {
    const profile = given ?? MemberSession.getUserProfile();
    if (MemberSession.isLogin() && !given && !userSlice()?.userProfile) {
      crashService.captureWarning('userProfile isNull');
    }
    if (!MemberSession.isLogin() || !profile?.userGroups) return MemberType.guest;
    const uids = uidsOf(profile);
    if (uids.includes('elite')) return MemberType.elite;
    // Other markets have no such programme: there the group means nothing.
    if (uids.includes('vip')) return marketFacts().hasPointrove ? MemberType.pointroveVIP : MemberType.eshopper;
    return uids.includes('member') ? MemberType.member : MemberType.eshopper;
  },

  getMemberCardType(): MemberCardType {
    const cardType = MemberSession.getUserProfile()?.loyaltyInformation?.cardType;
    const own = Object.values(MemberCardType).find((type) => type === cardType);
    if (own && marketFacts().hasPartnerCards) return own;
    const type = MemberSession.getMemberType();
    return type === MemberType.elite || type === MemberType.pointroveVIP
      ? MemberCardType.TolvaryElite
      : MemberCardType.Tolvary;
  },

  getSegmentId(): string[] {
    if (!MemberSession.isLogin()) return [];
    return groupsOf(MemberSession.getUserProfile()).flatMap((group) => asList(group.crmSegmentCodes));
  },

  /** The segments as one text: the groups that are segments themselves, and the codes that groups list. */
  getSegments(): string {
    return groupsOf(MemberSession.getUserProfile())
      .flatMap(({ uid, crmSegmentCodes }) => [
        ...(uid?.includes('crm_') ? [uid.replace('crm_', '')] : []),
        ...asList(crmSegmentCodes),
      ])
      .join(',')
      .trim();
  },

  isEnrolledHSBCBankPromotion: (): boolean =>
    MemberSession.isLogin() && uidsOf(MemberSession.getUserProfile()).includes(MemberType.HSBVP),

  isStaffDiscountUser(): boolean {
    if (!BuConfigFlags.isEnableStaffDiscount()) return false;
    const staff = BuConfigFlags.getStaffDiscountSegID();
    return MemberSession.getSegmentId().some((code) => staff.includes(code));
  },

  getMemberNumber: (): string => MemberSession.getUserProfile()?.loyaltyInformation?.memberNumber ?? '',

  getMemberId: (): string => MemberSession.getMemberNumber(),

  getCardNumber: (): string => MemberSession.getUserProfile()?.loyaltyInformation?.cardNumber ?? '',

  /** The empty text without a profile, undefined when the profile has no address. */
  async getUserEmail(): Promise<string | undefined> {
    const profile = MemberSession.getUserProfile();
    if (!profile) return '';
    const { email, iv } = profile.defaultAddress ?? {};
    if (!email) return undefined;
    return TokenCrypto.decryptionEmail(email, iv || ((await LocalStorage.getItem(StorageKey.AES_PROFILE_EMAIL)) ?? ''));
  },

  getUserName: (): string | undefined => MemberSession.getUserProfile()?.name,

  /** The user id in the paths of the commerce backend. */
  getUserIdLiteral: (): 'current' | 'anonymous' => (MemberSession.isLogin() ? 'current' : 'anonymous'),

  /** False when the profile does not fit the sign-in; the middleware then refuses the member's requests. */
  checkUserProfile(caller: string, profile: Profile): boolean {
    const faults = profileFaults(profile, MemberSession.isLogin(), MemberSession.getMemberType(profile));
    for (const fault of faults) reportFault?.({ message: `checkUserProfile from ${caller} ${fault}` });
    return faults.length === 0;
  },

  /** The currency of the current market, as commerce calls name it. */
  getAPICurrParam: (): string => (currentStore.region() ? marketFacts().currency : ''),

  /** A member with the card of that name. */
  isOrvelle: (): boolean =>
    Boolean(marketFacts().hasOrvelleCard) &&
    ([MemberType.member, MemberType.elite] as MemberType[]).includes(MemberSession.getMemberType()),

  /** Whether the member is buying a member card as part of the registration. */
  getIsPurchaseRegister: (): boolean => Boolean(userSlice()?.purchaseRegister),

  // No screen uses these yet.
  MemberCardType,
  /** Whether the current market is that country: "TW". */
  isOfCountry: (code: string): boolean => currentStore.region() === `tvy${code.toLowerCase()}`,
  isVip: (): boolean => MemberSession.getMemberType() === MemberType.pointroveVIP,
};
