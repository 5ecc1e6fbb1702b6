import { Fragment, type ReactNode, useId, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { useIsInFront } from '../layout/use-is-in-front';

// What lies over the pages is rendered beside them, so that they can be hidden from screen readers. A `Modal` is a
// separate window, above everything that the root component renders: alerts, toasts, the loading overlay and the offline
// page would be hidden behind an open sheet, so they are rendered inside the topmost one for as long as it is open.
// Everything here is a layout effect: a closed alert must be gone when its press has ended, or it takes the next press on
// Back.

interface Host {
  /** Renders content under its id; without content it is removed. */
  show: (id: string, content?: ReactNode) => void;
  isForSheets: boolean;
}

let hosts: Host[] = [];
const listeners = new Set<() => void>();

function setHosts(next: Host[]): void {
  hosts = next;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/**
 * Renders its children over the pages, or over the topmost sheet while one is open. Those of a screen are hidden while
 * another one covers it. A sheet itself only goes to the screen that an iPhone has put in front: it must not move into
 * another one, which may have been opened from it.
 */
export function SheetPortal({ children, isSheet = false }: { children: ReactNode; isSheet?: boolean }) {
  const id = useId();
  const content = useIsInFront() && children;
  const host = useSyncExternalStore(subscribe, () => hosts.findLast(({ isForSheets }) => isForSheets === isSheet));
  useLayoutEffect(() => host?.show(id, content), [host, id, content]);
  useLayoutEffect(() => () => host?.show(id), [host, id]);
  return host ? null : content;
}

/** Where alerts, toasts and tool tips are rendered: the frame of the app has one, and so has every sheet. */
export function SheetPortalHost({ isForSheets = false }: { isForSheets?: boolean }) {
  const [guests, setGuests] = useState<Record<string, ReactNode>>({});
  useLayoutEffect(() => {
    const show: Host['show'] = (id, content) =>
      setGuests(({ [id]: _, ...others }) => (content ? { ...others, [id]: content } : others));
    const host = { show, isForSheets };
    setHosts([...hosts, host]);
    return () => setHosts(hosts.filter((other) => other !== host));
  }, [isForSheets]);
  return Object.entries(guests).map(([id, content]) => <Fragment key={id}>{content}</Fragment>);
}
