import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useBlockedBack } from '@/navigation/use-blocked-back';
import { useBusy } from '@/ui/buttons/use-busy';

/**
 * Like `useOneAtATime`, for work whose result only this page can show: the shopper cannot go back while it lasts, nor
 * once it `isDone`.
 */
export function useUninterrupted<Given extends unknown[]>(work: (...given: Given) => Promise<void>, isDone = false) {
  const [run, isBusy] = useBusy(work);
  useBlockedBack(useContext(NavigationContext), isBusy || isDone);
  return run;
}
