import type { WalletCards } from '@/records/wallet';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import { useOnReturn } from '@/ui/layout/use-on-return';
import { type PageLoad, useLoad } from '@/ui/states/page-load';
import { loadWalletCards } from './card-actions';

export function useWalletCards(): PageLoad<WalletCards> {
  // After a sign-in the profile may load later than the screen.
  const hasWallet = useAppSelector(MemberSession.isOrvelle);
  const load = useLoad(async () => (hasWallet ? loadWalletCards() : {}), String(hasWallet));
  // A till may have charged a card.
  useOnReturn(load.refresh);
  return load;
}
