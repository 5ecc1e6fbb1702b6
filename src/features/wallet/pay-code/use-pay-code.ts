import { useEffect, useRef, useState } from 'react';
import { BuConfigFlags } from '@/config/business-unit/bu-config-flags';
import { dispatch } from '@/store/current-store';
import { EWalletActions } from '@/store/e-wallet/actions';
import { useCountdown } from '@/ui/countdown/use-countdown';

const usualMinutes = 5;
const secondsBetweenPolls = 15;

const inMinutes = (minutes: number) => Date.now() + minutes * 60_000;

function minutesAfterRefresh(isGiftCard: boolean): number {
  const { EWALLET } = BuConfigFlags._getBuConfigList();
  const minutes = Number.parseFloat(String(isGiftCard ? EWALLET?.EGIFT_CODE_TIMER : EWALLET?.PREPAY_CODE_TIMER));
  return minutes >= 0 ? minutes : usualMinutes;
}

/**
 * The remaining time of a pay code. Meanwhile the backend is polled; `onUsed` is called once a till has accepted it.
 */
export function usePayCode(code: string, isGiftCard: boolean, onUsed: () => void) {
  const [deadline, setDeadline] = useState(() => inMinutes(usualMinutes));
  const seconds = useCountdown(deadline, { now: Date.now });
  const watch = useRef({ onUsed, isOver: false }).current;
  watch.onUsed = onUsed;

  useEffect(() => {
    watch.isOver = false;
    return () => {
      watch.isOver = true;
    };
  }, [watch]);

  // By ranges and not by exact seconds, which the app misses while it is in the background.
  const span = Math.ceil(seconds / secondsBetweenPolls);
  useEffect(() => {
    if (span === 0 || watch.isOver) return;
    dispatch(
      EWalletActions.getEWalletValidateTransactionHistory(code, () => {
        if (watch.isOver) return;
        watch.isOver = true;
        watch.onUsed();
      }),
    );
  }, [span, code, watch]);

  return { seconds, refresh: () => setDeadline(inMinutes(minutesAfterRefresh(isGiftCard))) };
}
