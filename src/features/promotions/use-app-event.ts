import { useEffect, useEffectEvent } from 'react';
import { AppEvents } from '@/alerts/app-events';

/** Listens to one of the app's events while the component is mounted. */
export function useAppEvent<Payload>(event: string, listener: (payload: Payload) => void): void {
  const onEvent = useEffectEvent(listener);
  useEffect(() => {
    const id = AppEvents.addEventListener(event, (payload) => onEvent(payload));
    return () => AppEvents.removeEventListener(id);
  }, [event]);
}
