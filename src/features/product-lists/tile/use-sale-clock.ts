import { useEffect, useReducer } from 'react';
import { DateUtils } from '@/basics/date-utils';
import { AppConfigHelper } from '@/config/app-config-helper';
import { serverNow } from '@/config/server-clock';
import type { FlashSalePriceRecord } from '@/records/product';
import { useAppSelector } from '@/store/use-app-selector';

/** Timers take no longer wait than about three weeks; after a day the wait begins anew. */
const LONGEST_WAIT = 86_400_000;

let isTimeAsked = false;

/** Draws its component anew in the moment in which a flash sale begins or ends, by the server's clock. */
export function useSaleClock(sale: FlashSalePriceRecord | null | undefined): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useAppSelector((state) => sale && state.app.serverTime);
  const now = serverNow();
  const next = [sale?.startDate, sale?.endDate]
    .map((date) => DateUtils.convertISO8601ToTimestamp(date))
    .find((moment) => moment > now);

  useEffect(() => {
    if (!sale) return;
    // The device's clock may be wrong, or set on purpose.
    if (!isTimeAsked) AppConfigHelper.getServerTime();
    isTimeAsked = true;
    if (next === undefined) return;
    const timer = setTimeout(redraw, Math.min(next - serverNow(), LONGEST_WAIT));
    return () => clearTimeout(timer);
  });
}
