import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { AppEvents } from '@/alerts/app-events';
import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { askServerTime } from '@/config/server-clock';
import { useIsInFront } from '@/ui/layout/use-is-in-front';
import { BAG_RELOAD_EVENT } from '../constants';

/**
 * The last known server time. It is requested with every reload, on the return to the app and at the market's interval.
 */
export function useServerTime(): number | undefined {
  const [time, setTime] = useState<number>();
  const isInFront = useIsInFront();
  useEffect(() => {
    if (!isInFront) return undefined;
    let cancel: (() => void) | undefined;
    const refresh = () => {
      cancel?.();
      cancel = askServerTime((date) => setTime(DateUtils.convertISO8601ToTimestamp(date)));
    };
    refresh();
    const seconds = BuConfigFlags.getExpressRefreshTime();
    const timer = seconds ? setInterval(refresh, seconds * 1000) : undefined;
    const reloads = AppEvents.addEventListener(BAG_RELOAD_EVENT, refresh);
    const returns = AppState.addEventListener('change', (state) => state === 'active' && refresh());
    return () => {
      cancel?.();
      clearInterval(timer);
      AppEvents.removeEventListener(reloads);
      returns?.remove();
    };
  }, [isInFront]);
  return time;
}
