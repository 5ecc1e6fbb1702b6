import type { TokenRecord } from '@/records/member';

/** When the member signed in. It identifies the sign-in, because a token refresh keeps it. */
export const signInTime = ({ signedInAt, getTokenDate }: TokenRecord): number => signedInAt ?? getTokenDate ?? 0;

/** A temporary customer is a guest until their form has been sent. */
export const signInOf = (record: TokenRecord | null | undefined) =>
  record && !record.tempCustomer ? signInTime(record) : 'guest';
