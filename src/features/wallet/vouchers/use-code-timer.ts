import { useState } from 'react';
import { useCountdown } from '@/ui/countdown/use-countdown';
import { lifetimeOf } from './voucher-rules';

/** For a permanent code that is only shown for some minutes at a time. */
export function useCodeTimer(minutes: string | undefined) {
  const fullTime = () => Date.now() + lifetimeOf(minutes);
  const [deadline, setDeadline] = useState(fullTime);
  return { seconds: useCountdown(deadline, { now: Date.now }), onRefresh: () => setDeadline(fullTime()) };
}
