import type { MemberAddress } from '@/records/address';

/** Whom an address is for. Chinese puts the family name first. */
export const addressName = ({ firstName, lastName }: MemberAddress, language: string | null | undefined): string =>
  (language?.includes('zh') ? [lastName, firstName] : [firstName, lastName]).filter(Boolean).join(' ');
