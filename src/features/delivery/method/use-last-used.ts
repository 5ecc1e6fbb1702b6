import { useCallback, useEffect, useState } from 'react';
import { type CheckoutActions, useCheckoutEvent } from '@/features/checkout';
import { LastUsedLookup } from './last-used';

/** Fills the cart with what was used last, at first and after every reload. Says whether that is under way. */
export function useLastUsed(actions: CheckoutActions): boolean {
  const [lookup] = useState(() => new LastUsedLookup(actions));
  const [isGetting, setGetting] = useState(lookup.isNeeded);
  const run = useCallback(async () => {
    if (lookup.isNeeded) setGetting(true);
    await lookup.run();
    setGetting(false);
  }, [lookup]);
  useEffect(() => void run(), [run]);
  useCheckoutEvent('updateCart', run);
  return isGetting;
}
