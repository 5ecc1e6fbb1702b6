import { useEffect, useState } from 'react';
import { DateUtils } from '@/basics/date-utils';
import { askServerTime, serverNow } from '@/config/server-clock';
import { showFailure } from '@/flows/show-failure';
import type { EdenredVoucher, VoucherBarcode } from '@/records/wallet';
import { underOverlay } from '@/store/under-overlay';
import { useOneAtATime } from '@/ui/buttons/use-one-at-a-time';
import { useCountdown } from '@/ui/countdown/use-countdown';
import { requestMergedCode } from './requests';
import { entryPerVoucher, expiryOf } from './voucher-rules';

/** The code of several vouchers. It expires by the server's clock, and a refresh loads a new one. */
export function useMergedCode(vouchers: EdenredVoucher[], first: VoucherBarcode) {
  const [barcode, setBarcode] = useState(first);
  const [serverLead, setServerLead] = useState(() => serverNow() - Date.now());
  // biome-ignore lint/correctness/useExhaustiveDependencies: the clock is set again for each new code
  useEffect(
    () => askServerTime((date, askedAt) => setServerLead(DateUtils.convertISO8601ToTimestamp(date) - askedAt || 0)),
    [barcode],
  );

  const seconds = useCountdown(expiryOf(barcode) - serverLead, { now: Date.now });
  const onRefresh = useOneAtATime(() =>
    underOverlay(() => requestMergedCode(entryPerVoucher(vouchers))).then(setBarcode, showFailure),
  );
  return { code: barcode.code, seconds, onRefresh };
}
