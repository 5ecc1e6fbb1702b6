import { useState } from 'react';
import { useCountdown } from '../countdown/use-countdown';
import { ResendWait } from './ResendCode';

interface Props {
  /** In milliseconds. It is read once: for a new countdown, mount a new component. */
  smsTimespan?: number;
  endSMSCountDown?: () => void;
}

/** The countdown to a new code, for a page that keeps the state of its code itself. */
export function SMSCountDownButton({ smsTimespan = 0, endSMSCountDown }: Props) {
  // It shows 00:00 for a second before it ends.
  const [deadline] = useState(() => Date.now() + (Math.max(0, Math.trunc(smsTimespan / 1000) || 0) + 1) * 1000);
  const secondsLeft = useCountdown(deadline, { now: Date.now, onEnd: endSMSCountDown });
  return <ResendWait secondsLeft={secondsLeft} />;
}
