import { DateUtils } from '@/basics/date-utils';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { fetchServerTime } from '@/config/server-clock';
import type { CartWsDTO } from '@/records/cart';
import { CartActions } from '@/store/cart/actions';
import { dispatch } from '@/store/current-store';
import type { CheckoutSession } from './session';

/**
 * Releases the reserved stock when its time is over. The server's clock decides; the device only counts down the
 * remaining time.
 */
export async function watchReservation(session: CheckoutSession, { stockReservedTime }: CartWsDTO): Promise<void> {
  const minutes = BuConfigFlags.getReleaseStockTimeMins();
  if (!BuConfigFlags.isEnableStockReserved() || !stockReservedTime || minutes == null) return;
  const now = await fetchServerTime().catch(() => undefined);
  if (!now || !session.isOpen) return;

  const toTime = DateUtils.convertISO8601ToTimestamp;
  const left = toTime(stockReservedTime) + Number(minutes) * 60_000 - toTime(now);
  const release = () => dispatch(CartActions.postUpdateStockInCart({ action: 'timeout' }));
  clearTimeout(session.stockReservedTimeout);
  if (left < 0) release();
  else if (left >= 0) session.stockReservedTimeout = setTimeout(release, left);
}
