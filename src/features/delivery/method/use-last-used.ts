import { useCallback, useEffect, useState } from 'react';
import { type CheckoutActions, useCheckoutEvent } from '@/features/checkout';
import { LastUsedLookup } from './last-used';

/** Fills the cart with the last used values, at first and after every reload. Returns whether that is in progress. */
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
