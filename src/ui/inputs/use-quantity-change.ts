import { useEffect, useRef, useState } from 'react';

/** After the answer, the bag's new number may take a moment to arrive. */
const GRACE = 1500;
/** An answer may never come: a newer request of another screen can take the place of this one. */
const LIMIT = 20_000;

/**
 * Asks for a change of quantity: the new quantity, not the difference. The promise ends when the bag was loaded anew;
 * when it fails, or gives `false`, the change was refused.
 */
export type ChangeQuantity = (quantity: number) => Promise<unknown> | unknown;

/**
 * Changes of one quantity that the bag holds, one after another: what is wanted while a change is under way goes out as
 * one change after it. `wanted` is there only while something is under way; `held` stays what is true.
 */
export function useQuantityChange(held: number, onChange?: ChangeQuantity) {
  const [wanted, setWanted] = useState<number>();
  const running = useRef<{ quantity: number } | undefined>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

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
    const change = { quantity };
    running.current = change;
    endAfter(LIMIT);
    const settle = (isRefused: boolean) => {
      if (running.current !== change) return;
      if (isRefused) end();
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
  useEffect(() => () => clearTimeout(timer.current), []);

  const request = (quantity: number) => {
    if (!running.current && quantity === held) return;
    setWanted(quantity);
    if (!running.current) ask(quantity);
  };
  return { wanted, request };
}
