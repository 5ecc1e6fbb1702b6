import { useEffect, useReducer } from 'react';
import { DateUtils } from '@/basics/date-utils';
import { askServerTime, knownServerNow, serverNow } from '@/config/server-clock';
import type { FlashSalePriceRecord } from '@/records/product';
import { useAppSelector } from '@/store/use-app-selector';

/** Timers are limited to about three weeks; the wait is restarted after a day. */
const LONGEST_WAIT = 86_400_000;

let waiting = 0;
let stopAsking: (() => void) | undefined;

/** All components without the time share one request. */
function waitForTime(): () => void {
  waiting += 1;
  if (waiting === 1) stopAsking = askServerTime();
  return () => {
    waiting -= 1;
    if (waiting === 0) stopAsking?.();
  };
}

/**
 * For components with the price of a product that may be in a flash sale: loads the server's time, without which no
 * sale is on, and re-renders the component when the sale begins or ends. Returns whether that time is known.
 */
export function useSaleClock(sale: FlashSalePriceRecord | null | undefined): boolean {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const now = knownServerNow(useAppSelector((state) => (sale ? state.app.serverTime : undefined)));
  const lacksTime = Boolean(sale) && now === undefined;
  const next = [sale?.startDate, sale?.endDate]
    .map((date) => DateUtils.convertISO8601ToTimestamp(date))
    .find((moment) => now !== undefined && moment > now);

  useEffect(() => (lacksTime ? waitForTime() : undefined), [lacksTime]);
  useEffect(() => {
    if (next === undefined) return;
    const timer = setTimeout(redraw, Math.min(next - serverNow(), LONGEST_WAIT));
    return () => clearTimeout(timer);
  });
  return now !== undefined;
}
