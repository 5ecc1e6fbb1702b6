import { useEffect, useRef } from 'react';
import { currentStore, dispatch } from '@/store/current-store';
import { HomeActions } from '@/store/home/actions';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

/** The minimum time between two moves of the tab row in one direction. */
const MIN_INTERVAL = 2000;

/** Returns the function that asks the page's tab row to hide or to return. It may be called for every scroll event. */
export function useTabRowHiding(): (isHideWanted: boolean) => void {
  const askedAt = useRef({ hide: 0, show: 0 });
  const later = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isInFront = useIsInFront();
  // biome-ignore lint/correctness/useExhaustiveDependencies: the row of another page is not its own
  useEffect(() => () => clearTimeout(later.current), [isInFront]);

  const wish = (isHideWanted: boolean) => {
    clearTimeout(later.current);
    if (isHideWanted === currentStore.state()?.home.homeTabBarHiddenAction) return;
    const direction = isHideWanted ? 'hide' : 'show';
    const rest = askedAt.current[direction] + MIN_INTERVAL - Date.now();
    if (rest >= 0) {
      // The shopper may not scroll again: the row must not stay hidden at the top of the page. A late hiding would only
      // move the products under the finger; the next scroll event asks for it again.
      if (!isHideWanted) later.current = setTimeout(() => wish(isHideWanted), rest + 1);
      return;
    }
    askedAt.current[direction] = Date.now();
    dispatch(HomeActions.updateReduxData({ homeTabBarHiddenAction: isHideWanted }));
  };
  return wish;
}
