import { useEffect, useRef } from 'react';
import { smsReader } from '@/platform/sms-consent';

/** Reads the code from its text message where the phone supports it. Listens again whenever `sent` changes. */
export function useCodeFromSms(sent: unknown, onCode: (code: string) => void): void {
  const latest = useRef(onCode);
  latest.current = onCode;
  useEffect(() => {
    const reader = sent ? smsReader() : null;
    if (!reader) return undefined;
    let isListening = true;
    reader.listenOnce().then(
      ({ receivedOtpMessage = '' }) => {
        const code = /\d{6}/.exec(receivedOtpMessage)?.[0];
        if (code && isListening) latest.current(code);
      },
      // The shopper types the code.
      () => undefined,
    );
    return () => {
      isListening = false;
      reader.stop();
    };
  }, [sent]);
}
