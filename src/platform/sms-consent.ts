import { requireOptionalNativeModule } from 'expo';

interface Reader {
  /** Waits for one text message, and for the shopper's consent that the app reads it. */
  listenOnce(): Promise<{ receivedOtpMessage?: string }>;
  stop(): void;
}

/** Android's SMS User Consent. Missing in builds without its native module; the keyboard then offers the code. */
export const smsReader = (): Reader | null => requireOptionalNativeModule<Reader>('SmsUserConsent');
