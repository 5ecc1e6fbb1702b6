import { startSmsHandling } from '@eabdullazyanov/react-native-sms-user-consent';
import { Platform } from 'react-native';

/** The native half goes on listening after a message. It can be stopped as soon as it has renewed its subscription. */
const RENEWAL = 500;

/**
 * Waits for one text message. Android asks the shopper whether the app may read it, which needs no permission for
 * messages. On iPhones the keyboard offers the code instead. Returns the function that stops waiting.
 */
export function awaitTextMessage(onText: (text: string) => void): () => void {
  if (Platform.OS !== 'android') return () => undefined;
  let renewal: ReturnType<typeof setTimeout> | undefined;
  let stopListening: (() => void) | undefined = startSmsHandling((event) => {
    if (renewal) return;
    renewal = setTimeout(stop, RENEWAL);
    onText(event?.sms ?? '');
  });
  function stop() {
    clearTimeout(renewal);
    stopListening?.();
    stopListening = undefined;
  }
  return stop;
}
