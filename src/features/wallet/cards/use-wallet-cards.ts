import { useEffect } from 'react';
import type { WalletCards } from '@/records/wallet';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { type PageLoad, useLoad } from '@/ui/states/page-load';
import { loadWalletCards } from './card-actions';

/** The member's cards, loaded anew whenever the screen comes back to the front: a till may have changed them. */
export function useWalletCards(): PageLoad<WalletCards> {
  // After a sign-in the profile may come later than the screen.
  const hasWallet = useAppSelector(MemberSession.isOrvelle);
  const load = useLoad(async () => (hasWallet ? loadWalletCards() : {}), String(hasWallet));
  const isInFront = useIsInFront();
  useEffect(() => {
    if (isInFront && load.status !== 'loading') load.refresh();
  }, [isInFront, load]);
  return load;
}
