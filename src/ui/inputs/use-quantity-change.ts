import { useEffect, useRef, useState } from 'react';

/** After the answer, the bag's new number may take a moment to arrive. */
const GRACE = 1500;
/** An answer may never come: a newer request of another screen can replace this one. */
const LIMIT = 20_000;

/**
 * Requests a change to the new quantity, not by a difference. The promise settles when the bag was reloaded; if it
 * rejects, or resolves with `false`, the change was refused.
 */
export type ChangeQuantity = (quantity: number) => Promise<unknown> | unknown;

/**
 * Queues changes of a quantity in the bag: whatever is pressed during a request is sent as one change after it, also
 * when the shopper has left the page or scrolled the stepper out of its list.
 * `wanted` is only set while a change is pending; `held` always stays the bag's own number.
 */
export function useQuantityChange(held: number, onChange?: ChangeQuantity) {
  const [wanted, setWanted] = useState<number>();
  const running = useRef<{ quantity: number; next: number } | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isUnmounted = useRef(false);

  const end = () => {
    clearTimeout(timer.current);
    running.current = undefined;
    setWanted(undefined);
  };
  const endAfter = (time: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(end, time);
  };
  const ask = (quantity: number) => {
    const change = { quantity, next: quantity };
    running.current = change;
    endAfter(LIMIT);
    const settle = (isRefused: boolean) => {
      if (running.current !== change) return;
      if (isRefused) end();
      // Without the component, the effect below does not run.
      else if (isUnmounted.current && change.next !== quantity) ask(change.next);
      else endAfter(GRACE);
    };
    Promise.resolve(onChange?.(quantity)).then(
      (answer) => settle(answer === false),
      () => settle(true),
    );
  };

  // The bag has another number: the change is done.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  useEffect(() => {
    if (!running.current) return;
    if (wanted === undefined || wanted === running.current.quantity || wanted === held) end();
    else ask(wanted);
  }, [held]);
  useEffect(() => {
    isUnmounted.current = false;
    return () => {
      isUnmounted.current = true;
      clearTimeout(timer.current);
    };
  }, []);

  const request = (quantity: number) => {
    if (!running.current && quantity === held) return;
    setWanted(quantity);
    if (running.current) running.current.next = quantity;
    else ask(quantity);
  };
  return { wanted, request };
}
