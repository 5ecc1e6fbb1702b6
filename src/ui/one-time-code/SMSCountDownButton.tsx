import { useState } from 'react';
import { useCountdown } from '../countdown/use-countdown';
import { ResendWait } from './ResendCode';

interface Props {
  /** In milliseconds. It is read once: for a new countdown, mount a new one. */
  smsTimespan?: number;
  endSMSCountDown?: () => void;
}

/** The wait for a new code, for a page that keeps the state of its code itself. */
export function SMSCountDownButton({ smsTimespan = 0, endSMSCountDown }: Props) {
  // 00:00 stands for a second before the end.
  const [deadline] = useState(() => Date.now() + (Math.max(0, Math.trunc(smsTimespan / 1000) || 0) + 1) * 1000);
  const seconds = useCountdown(deadline, { now: Date.now, onEnd: endSMSCountDown });
  return <ResendWait seconds={Math.max(0, seconds - 1)} />;
}
