import type { TokenRecord } from '@/records/member';

/** When the member signed in. It identifies the sign-in, because a token refresh keeps it. */
export const signInTime = ({ signedInAt, getTokenDate }: TokenRecord): number => signedInAt ?? getTokenDate ?? 0;
