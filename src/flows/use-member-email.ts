import { useEffect, useState } from 'react';
import { MemberSession } from '@/session/member-session';

/** The state of an e-mail field, which begins with the member's address. */
export function useMemberEmail() {
  const [email, setEmail] = useState('');
  useEffect(() => {
    MemberSession.getUserEmail().then(
      (own = '') => setEmail((typed) => typed || own),
      // An address that cannot be read is typed again.
      () => undefined,
    );
  }, []);
  return [email, setEmail] as const;
}
