import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';
import { askServerTime } from '@/config/server-clock';
import { useSaleClock } from '@/features/product-lists';
import { type FlashSaleType, FlashSaleUtils } from '@/rules/product/flash-sale-utils';
import type { FlashSaleSession } from '@/store/flash-sale/slice';

/** The server's time has whole seconds: asked at the very moment of a change, it could still return the one before. */
const AFTER_CHANGE = 1000;

/**
 * Whether a sale is upcoming, running or over, by the server's clock. The server is asked again for another sale, once
 * after each change, and when the app returns from the background, until the sale is over.
 */
export function useSalePhase(sale: FlashSaleSession): FlashSaleType {
  useSaleClock(sale);
  const phase = FlashSaleUtils.getLayoutType(sale.startDate, sale.endDate);
  const confirmed = useRef({ sale, phase });

  useEffect(() => {
    let stopAsking: (() => void) | undefined;
    const check = () => {
      stopAsking?.();
      stopAsking = askServerTime();
    };
    const before = confirmed.current;
    confirmed.current = { sale, phase };
    const isOther = before.sale !== sale;
    if (isOther) check();
    const timer = !isOther && before.phase !== phase ? setTimeout(check, AFTER_CHANGE) : undefined;
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active' && phase !== 'ENDED') check();
    });
    return () => {
      clearTimeout(timer);
      stopAsking?.();
      returns.remove();
    };
  }, [sale, phase]);

  return phase;
}
