import { currentStore } from '@/store/current-store';

/** The server's time now: what it last told, and the time that has passed since. Before it told, the device's. */
export function serverNow(): number {
  const { date, receivedAt } = currentStore.state()?.app?.serverTime ?? {};
  const told = date ? Date.parse(date) : Number.NaN;
  if (Number.isNaN(told)) return Date.now();
  return told + (receivedAt ? Date.now() - receivedAt : 0);
}
