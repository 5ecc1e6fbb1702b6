import { useAppSelector } from '@/store/use-app-selector';
import { UserSelectors } from '@/store/user-selectors';
import { useLoad } from '@/ui/states/page-load';
import { readLooks } from './saved-looks';

/** The saved looks of one kind. A sign-in on the way to the bag or the wish list brings along those of the member. */
export function useLooks(isHair: boolean) {
  const memberId = useAppSelector(UserSelectors.userProfile)?.uid;
  return useLoad(() => readLooks(isHair), memberId);
}
