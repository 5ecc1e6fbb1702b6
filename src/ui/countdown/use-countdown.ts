import { useEffect, useRef, useState } from 'react';
import { secondsLeft } from '@/basics/countdown';
import { serverNow } from '@/config/server-clock';
import { type CountdownOptions, startCountdown } from './start-countdown';

/** The seconds until a deadline, re-rendered as they pass; 0 without a deadline. */
export function useCountdown(
  deadline: number | undefined,
  { now = serverNow, onEnd }: Omit<CountdownOptions, 'onTick'> = {},
): number {
  // Read from the clock while rendering: state would show the previous deadline's seconds for one frame.
  const seconds = deadline === undefined ? 0 : secondsLeft(deadline, now());
  const [, redraw] = useState({});
  const latest = useRef({ now, onEnd, seconds });
  latest.current = { now, onEnd, seconds };

  useEffect(() => {
    if (deadline === undefined) return;
    return startCountdown(deadline, {
      now: () => latest.current.now(),
      onTick: (left) => left !== latest.current.seconds && redraw({}),
      onEnd: () => latest.current.onEnd?.(),
    });
  }, [deadline]);

  return seconds;
}
