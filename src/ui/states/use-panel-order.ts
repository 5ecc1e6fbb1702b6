import { useState } from 'react';
import { useLayoutShiftDelay } from './use-layout-shift-delay';

/**
 * The panels to show, from top to bottom. Each waits a moment for those above it. One that comes later still goes below
 * those already shown, so that none moves under the finger.
 */
export function usePanelOrder<Name extends string>(isMissing: Record<Name, boolean>): Name[] {
  const names = Object.keys(isMissing) as Name[];
  const [order, setOrder] = useState<Name[]>([]);
  const firstMissing = names.findIndex((name) => isMissing[name]);
  const isWaiting = useLayoutShiftDelay(firstMissing >= 0);
  const ready = isWaiting ? names.slice(0, firstMissing) : names.filter((name) => !isMissing[name]);
  const next = [...new Set([...order, ...ready])];
  if (next.length > order.length) setOrder(next);
  return next;
}
