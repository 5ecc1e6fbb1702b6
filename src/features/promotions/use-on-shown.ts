import { useEffect, useEffectEvent } from 'react';
import { AppState } from 'react-native';
import { useIsInFront } from '@/ui/layout/use-is-in-front';

/** Runs whenever the shopper gets to see a component: at first, back from another screen, back from another app. */
export function useOnShown(run: () => void, isWanted = true): void {
  const isInView = useIsInFront() && isWanted;
  const onView = useEffectEvent(run);
  useEffect(() => {
    if (!isInView) return;
    onView();
    const returns = AppState.addEventListener('change', (state) => state === 'active' && onView());
    return () => returns.remove();
  }, [isInView]);
}
