import { NavigationContext } from '@react-navigation/native';
import { useContext, useRef, useState } from 'react';
import { blockBack } from '@/navigation/block-back';
import { dropTemporaryCustomer } from '@/navigation/sign-in';
import { showSignInFailure } from './failures';

export type RunAttempt = (attempt: () => Promise<unknown>) => Promise<void>;

/**
 * Runs a page's attempts to sign in, one at a time. The page cannot be left in the meantime, and every attempt ends
 * here: errors are shown, and the page is free again.
 */
export function useSignIn(): { isBusy: boolean; run: RunAttempt } {
  const navigation = useContext(NavigationContext);
  const [isBusy, setBusy] = useState(false);
  // State is updated a render too late for the second of two quick presses.
  const isUnderWay = useRef(false);

  const run: RunAttempt = async (attempt) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setBusy(true);
    const release = navigation && blockBack(navigation);
    try {
      dropTemporaryCustomer();
      await attempt();
    } catch (failure) {
      showSignInFailure(failure);
    } finally {
      release?.();
      isUnderWay.current = false;
      setBusy(false);
    }
  };
  return { isBusy, run };
}
