import { useEffect, useRef } from 'react';
import { useIsInFront } from './use-is-in-front';

/** Runs whenever the screen comes back to the front, but not when it first opens. */
export function useOnReturn(work: () => void): void {
  const isInFront = useIsInFront();
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    if (isInFront && !wasInFront.current) work();
    wasInFront.current = isInFront;
  });
}
