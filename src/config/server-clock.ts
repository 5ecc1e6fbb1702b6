import { DateUtils } from '@/basics/date-utils';
import { AppConfigActions } from '@/store/app-config/actions';
import { ask } from '@/store/ask';
import { currentStore, dispatch } from '@/store/current-store';

const FIRST_RETRY = 2000;
const LONGEST_RETRY = 60_000;

/**
 * The server's current time, extrapolated from its last answer. Undefined before the first one. A component passes the
 * answer that it has selected from the store, and so renders again when a newer one arrives.
 */
export function knownServerNow(answer = currentStore.state()?.app?.serverTime): number | undefined {
  const { date, receivedAt } = answer ?? {};
  const told = DateUtils.convertISO8601ToTimestamp(date);
  if (Number.isNaN(told)) return undefined;
  return told + (receivedAt ? Date.now() - receivedAt : 0);
}

/** The same, with the device's time as a fallback. Not for prices: a device's clock may be wrong, or set on purpose. */
export const serverNow = (): number => knownServerNow() ?? Date.now();

/** Requests the server's time once, which also sets the clock that `serverNow` reads. Resolves with it in ISO 8601. */
export const fetchServerTime = async (): Promise<string> => (await ask(AppConfigActions.getServerTime)).date;

/**
 * Requests the server's time, and retries with growing pauses until it arrives. Returns the function that cancels it.
 * `askedAt` is when the request left, by the device's clock: the answer may have waited while the phone slept.
 */
export function askServerTime(onTold?: (date: string, askedAt: number) => void, onFailure?: () => void): () => void {
  let retry: ReturnType<typeof setTimeout> | undefined;
  let isCancelled = false;
  const ask = (pause: number) => {
    const askedAt = Date.now();
    const failed = () => {
      if (isCancelled) return;
      retry = setTimeout(() => ask(Math.min(2 * pause, LONGEST_RETRY)), pause);
      onFailure?.();
    };
    const told = (answer?: { date?: string }) => {
      if (!answer?.date) failed();
      else if (!isCancelled) onTold?.(answer.date, askedAt);
    };
    dispatch(AppConfigActions.getServerTime(told, failed, false, currentStore.region()));
  };
  ask(FIRST_RETRY);
  return () => {
    isCancelled = true;
    clearTimeout(retry);
  };
}
