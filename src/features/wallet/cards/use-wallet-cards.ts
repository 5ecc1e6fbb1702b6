import type { WalletCards } from '@/records/wallet';
import { MemberSession } from '@/session/member-session';
import { useAppSelector } from '@/store/use-app-selector';
import type { PageLoad } from '@/ui/states/page-load';
import { useReloadOnFocus } from '../use-reload-on-focus';
import { loadWalletCards } from './card-actions';

export function useWalletCards(): PageLoad<WalletCards> {
  // After a sign-in the profile may load later than the screen.
  const hasWallet = useAppSelector(MemberSession.isOrvelle);
  return useReloadOnFocus(async () => (hasWallet ? loadWalletCards() : {}), String(hasWallet));
}
