import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { showFailure } from './show-failure';
import { useOneRequest } from './use-one-request';

/**
 * Runs a change of the cart's delivery: one at a time, behind the overlay. A failure is shown. `moveOn` closes the page
 * or opens something over it, and is not called when the shopper has left the page by then.
 */
export function useDeliveryChange() {
  const run = useOneRequest();
  const navigation = useContext(NavigationContext);
  return async (change: () => Promise<unknown>, moveOn?: () => void): Promise<void> => {
    let isDone = false;
    await run(async () => {
      await change();
      isDone = true;
    }, showFailure);
    if (isDone && navigation?.isFocused() !== false) moveOn?.();
  };
}
