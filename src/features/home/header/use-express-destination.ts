import { useEffect, useState } from 'react';
import { AppEvents } from '@/alerts/app-events';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';

/** The destination of express orders, as a text; empty until the shopper has chosen. */
export function useExpressDestination(): string {
  const reading = useAppSelector(CartSelectors.getExpressDisplayName);
  const [destination, setDestination] = useState('');
  const [guestsAddress, setGuestsAddress] = useState('');
  const isLogin = useAppSelector(MemberSession.isLogin);

  useEffect(() => {
    let isCurrent = true;
    reading.then((text) => isCurrent && setDestination(text));
    return () => {
      isCurrent = false;
    };
  }, [reading]);
  useEffect(() => {
    const id = AppEvents.addEventListener('updateAnonymousHDE', (name?: string) => setGuestsAddress(name ?? ''));
    return () => AppEvents.removeEventListener(id);
  }, []);
  // It must not be restored when the member signs out.
  useEffect(() => {
    if (isLogin) setGuestsAddress('');
  }, [isLogin]);

  return (!isLogin && guestsAddress) || destination;
}
