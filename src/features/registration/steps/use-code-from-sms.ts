import { useEffect, useRef } from 'react';
import { awaitTextMessage } from '@/platform/sms-consent';

/** Reads the code from its text message where the phone supports it. Listens again whenever `sent` changes. */
export function useCodeFromSms(sent: unknown, onCode: (code: string) => void): void {
  const latest = useRef(onCode);
  latest.current = onCode;
  useEffect(() => {
    if (!sent) return undefined;
    return awaitTextMessage((text) => {
      const code = /\d{6}/.exec(text)?.[0];
      // Without one the shopper types it.
      if (code) latest.current(code);
    });
  }, [sent]);
}
