import { useAppSelector } from '@/store/use-app-selector';
import { UserSelectors } from '@/store/user-selectors';
import { useLoad } from '@/ui/states/page-load';
import { readLooks } from './saved-looks';

/** The saved looks of one kind. After a sign-in for the bag or the wish list they include the member's. */
export function useLooks(isHair: boolean) {
  const memberId = useAppSelector(UserSelectors.userProfile)?.uid;
  return useLoad(() => readLooks(isHair), memberId);
}
