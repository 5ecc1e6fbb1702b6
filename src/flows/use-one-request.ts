import { useRef } from 'react';
import { underOverlay } from './under-overlay';

/** Gives a function that runs a request under the overlay, and ignores further presses until it has ended. */
export function useOneRequest(): (work: () => Promise<unknown>, onFailure: (error: unknown) => void) => Promise<void> {
  const isUnderWay = useRef(false);
  return async (work, onFailure) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    await underOverlay(work).catch(onFailure);
    isUnderWay.current = false;
  };
}
