import { useRef } from 'react';

/** Wraps a button's action, so that a press while it runs does nothing. */
export function useOneAtATime<Given extends unknown[]>(work: (...given: Given) => Promise<void>) {
  const isUnderWay = useRef(false);
  return async (...given: Given) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    try {
      await work(...given);
    } finally {
      isUnderWay.current = false;
    }
  };
}
