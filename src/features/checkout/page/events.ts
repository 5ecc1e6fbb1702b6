import { useEffect, useRef } from 'react';
import { AppEvents } from '@/alerts/app-events';

export interface ContactError {
  key: 'mobile' | 'firstname' | 'lastname';
  /** A code of the message catalogue. */
  error: string;
}

/** The events that the page sends to its rows, with their payloads. */
interface CheckoutEvents {
  /** The cart was reloaded, or could not be. */
  updateCart: undefined;
  /** The cart was checked for express delivery. */
  updateDeliveryOption: { refreshDeliveryOption: boolean; isDisableExpress?: boolean; response?: unknown };
  /** The order waits for an address: the delivery row asks for it. */
  addressWanted: undefined;
  /** The pickup contact is not complete. */
  errorFormListener: ContactError[];
  /** The order waits for the extended address form: once that is sent, mark it complete and place the order again. */
  submitExtendedAddressForm: undefined;
}

export function emitCheckoutEvent<Name extends keyof CheckoutEvents>(
  name: Name,
  ...[payload]: undefined extends CheckoutEvents[Name] ? [] : [CheckoutEvents[Name]]
): void {
  AppEvents.emit(name, payload);
}

/** Subscribes for as long as the row is mounted. The listener may be a new function at every render. */
export function useCheckoutEvent<Name extends keyof CheckoutEvents>(
  name: Name,
  listener: (payload: CheckoutEvents[Name]) => void,
): void {
  const latest = useRef(listener);
  latest.current = listener;
  useEffect(() => {
    const id = AppEvents.addEventListener(name, (payload) => latest.current(payload));
    return () => AppEvents.removeEventListener(id);
  }, [name]);
}
