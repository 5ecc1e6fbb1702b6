import { useEffect, useState } from 'react';
import { AppEvents } from '@/alerts/app-events';
import { MemberSession } from '@/session/member-session';
import { CartSelectors } from '@/store/cart-selectors';
import { useAppSelector } from '@/store/use-app-selector';

/** Where express orders go, as a text to show; empty until the shopper has chosen. */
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
  // It must not come back when the member signs out.
  useEffect(() => {
    if (isLogin) setGuestsAddress('');
  }, [isLogin]);

  return (!isLogin && guestsAddress) || destination;
}
