import type { userWsDTO } from '@/records/member';

/** Compares a profile with the sign-in that it belongs to, and lists what is wrong. */
export function profileFaults(profile: userWsDTO | null | undefined, isLogin: boolean, memberType: string): string[] {
  if (!profile) return ['userProfile all null'];
  if (!isLogin) return [];
  if (memberType === 'guest') return ['getMemberType()= guest but isLogin = true'];
  const faults: string[] = [];
  if (!profile.defaultAddress?.email) faults.push('userProfile.defaultAddress email is Null');
  if (!profile.userGroups?.length) faults.push('userProfile.loyaltyInformation userGroups is Null Array');
  if (!profile.loyaltyInformation) faults.push('userProfile.loyaltyInformation null');
  else if (!profile.loyaltyInformation.memberNumber) {
    faults.push('userProfile.loyaltyInformation memberNumber null');
  }
  return faults;
}
