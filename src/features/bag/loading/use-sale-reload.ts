import { useEffect, useMemo, useRef } from 'react';
import { DateUtils } from '@/basics/date-utils';
import { knownServerNow, serverNow } from '@/config/server-clock';
import type { OrderEntryWsDTO } from '@/records/cart';
import { saleReloadPause } from '@/rules/product/sale-reload-pause';
import { useAppSelector } from '@/store/use-app-selector';

/** The backend decides by its own clock when a sale begins and ends: by then it surely has. */
const BACKEND_DELAY = 2000;
/** Timers are limited to about three weeks. Nobody looks at a bag for so long. */
const LONGEST_WAIT = 86_400_000;

/**
 * Loads the lines anew, once, after a flash sale of one of their products has begun or ended: the app works out the price
 * of a unit itself, the line's total and the bag's come from the backend.
 */
export function useSaleReload(lines: OrderEntryWsDTO[] | undefined, reload: () => unknown): void {
  const isTimeKnown = useAppSelector(({ app }) => knownServerNow(app.serverTime) !== undefined);
  // Worked out when the lines arrive. Later on a newer answer may put the clock past the moment before the timer fires.
  const next = useMemo(() => {
    const loadedAt = isTimeKnown ? serverNow() : Number.POSITIVE_INFINITY;
    const moments = (lines ?? [])
      .flatMap(({ product }) => [product?.flashSalePrice?.startDate, product?.flashSalePrice?.endDate])
      .map((date) => DateUtils.convertISO8601ToTimestamp(date) + BACKEND_DELAY)
      .filter((moment) => moment > loadedAt);
    return Math.min(...moments);
  }, [lines, isTimeKnown]);

  const latest = useRef(reload);
  latest.current = reload;
  useEffect(() => {
    const wait = next - serverNow();
    if (wait > LONGEST_WAIT) return;
    const timer = setTimeout(() => latest.current(), wait + saleReloadPause());
    return () => clearTimeout(timer);
  }, [next]);
}
