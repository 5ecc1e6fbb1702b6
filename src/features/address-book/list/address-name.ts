import type { MemberAddress } from '@/records/address';

/** The recipient of an address. Chinese puts the family name first. */
export const addressName = ({ firstName, lastName }: MemberAddress, language: string | null | undefined): string =>
  (language?.includes('zh') ? [lastName, firstName] : [firstName, lastName]).filter(Boolean).join(' ');
