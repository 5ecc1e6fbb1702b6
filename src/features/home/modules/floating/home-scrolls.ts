import { useEffect } from 'react';
import { AppEvents } from '@/alerts/app-events';

/** The event by which the home tells that its page scrolls: open floating buttons then shrink to the edge. */
export const HOME_SCROLLS = 'homeScrolls';

export function useHomeScroll(isOpen: boolean, setOpen: (isOpen: boolean) => void): void {
  useEffect(() => {
    if (!isOpen) return undefined;
    const id = AppEvents.addEventListener(HOME_SCROLLS, () => setOpen(false));
    return () => AppEvents.removeEventListener(id);
  }, [isOpen, setOpen]);
}
